const isBrowserIndex = (file) => file?.endsWith('react-native-web/dist/index.js');

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Phones get the source of each worklet beside its function; a browser has no use for it.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }];
  return {
    // The last preset runs first.
    presets: [
      () => ({ plugins: [worklets] }),
      [
        'babel-preset-expo',
        {
          'react-compiler': {},
          worklets: false,
          reanimated: false,
          // Tests load only the parts of the kits that they use; bundles do so by themselves.
          lazyImports: api.env('test') && ((path) => path.startsWith('./components/')),
        },
      ],
    ],
    overrides: [{ test: isBrowserIndex, plugins: ['./scripts/bundler/lazyParts.js'] }],
    env: { test: { plugins: ['./scripts/jest/lazyImports.js'] } },
  };
};
