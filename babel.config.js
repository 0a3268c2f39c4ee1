module.exports = (api) => {
  api.cache(true);
  return {
    // By default React Compiler silently skips a component that it cannot compile. Fail the bundle instead.
    presets: [['babel-preset-expo', { 'react-compiler': { panicThreshold: 'all_errors' } }]],
    // Rewrites Paper imports to single modules, so that unused components stay out of the bundle.
    plugins: ['react-native-paper/babel'],
  };
};
