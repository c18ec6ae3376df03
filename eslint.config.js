const expo = require('eslint-config-expo/flat');
const { defineConfig, globalIgnores } = require('eslint/config');

// Each layer knows only those before it; the kits know nothing of the app.
const layers = ['platform', 'core', 'data', 'shared', 'screens', 'navigation'];
const oneWay = layers.slice(0, -1).map((layer, index) => ({
  target: `./src/${layer}`,
  from: layers.slice(index + 1).map((later) => `./src/${later}`),
  message: `${layer} is below: imports go ${layers.join(', ')}.`,
}));

module.exports = defineConfig([
  globalIgnores(['dist', 'android', 'ios', '.expo', '.tivra', 'src/graphql/graphql-env.d.ts']),
  expo,
  {
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          basePath: __dirname,
          zones: [
            ...oneWay,
            { target: './libs', from: ['./src', './gallery', './sandbox'] },
            { target: './libs/tivra-uikit-lib', from: './libs/qirv-uikit-lib' },
            { target: './src', from: ['./gallery', './sandbox', './e2e'] },
          ],
        },
      ],
      'no-console': 'off',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      // A constant table and the type of its values share a name; the compiler knows them apart.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }],
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
    },
  },
  {
    // The only door from the app to the page of parts, and only in the browser.
    files: ['src/entry.ts'],
    rules: { 'import/no-restricted-paths': 'off' },
  },
]);
