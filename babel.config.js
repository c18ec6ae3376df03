module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isBundle = api.caller((caller) => caller?.supportsStaticESM);
  // Phones need each worklet's source next to its function; a browser does not.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }];
  // Nor does it need the closures of the library's own worklets.
  const withoutWorklets = isWeb ? /node_modules\/react-native-(reanimated|worklets)\// : [];
  return {
    // The last preset runs first.
    overrides: [
      { exclude: withoutWorklets, presets: [() => ({ plugins: [worklets] })] },
      {
        presets: [
          () => ({ plugins: isBundle ? ['./scripts/bundler/lazyDefaults.js'] : [] }),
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
      },
    ],
    env: { test: { plugins: ['./scripts/jest/lazyImports.js'] } },
  };
};
