module.exports = (api) => {
  api.cache(true);
  // Rewrites imports of the component set to its single components, so that a bundle holds only those it shows.
  return { presets: ['babel-preset-expo'], plugins: ['react-native-paper/babel'] };
};
