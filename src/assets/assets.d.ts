// What the bundler makes of these files: a number on phones, an address in a browser.
declare module '*.png' {
  const asset: import('react-native').ImageSourcePropType;
  export default asset;
}
declare module '*.ttf' {
  const asset: number | string;
  export default asset;
}
declare module '*.gif' {
  const asset: import('react-native').ImageSourcePropType;
  export default asset;
}
