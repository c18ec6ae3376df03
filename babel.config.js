module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Phones get the source of each worklet beside its function; a browser has no use for it.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }];
  return {
    // The last preset runs first.
    presets: [
      () => ({ plugins: [worklets] }),
      ['babel-preset-expo', { 'react-compiler': {}, worklets: false, reanimated: false }],
    ],
    env: { test: { plugins: ['./scripts/jest/lazyImports.js'] } },
  };
};
