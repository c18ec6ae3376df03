module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isBundle = api.caller((caller) => caller?.supportsStaticESM);
  // Phones get the source of each worklet beside its function; a browser has no use for it.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }];
  return {
    // The last preset runs first.
    presets: [
      () => ({ plugins: isBundle ? [worklets, './scripts/bundler/lazyDefaults.js'] : [worklets] }),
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
    env: { test: { plugins: ['./scripts/jest/lazyImports.js'] } },
  };
};
