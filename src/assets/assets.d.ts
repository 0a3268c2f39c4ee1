// Asset imports resolve to a module id on phones and to a URL in the browser.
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
