// A negative UTC offset exposes dates without a time that slip by a day.
process.env.TZ = 'America/New_York';

const { availableParallelism } = require('node:os');

const { transformIgnorePatterns } = require('jest-expo/jest-preset');

const getProcessLimit = require('./scripts/getProcessLimit');

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  // Some packages ship only ES modules, which Jest cannot load untransformed.
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace(
      '(?!(',
      '(?!(@shopify/flash-list|apollo-upload-client|extract-files|is-plain-obj|',
    ),
  ),
  resolver: 'react-native-reanimated/jest/resolver.js',
  testMatch: ['<rootDir>/(src|libs|sandbox|scripts|tests)/**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    // Tests use the web implementations; the preset would prefer the native ones.
    '^@/platform/(.*)$': ['<rootDir>/src/platform/$1.ts', '<rootDir>/src/platform/$1.tsx'],
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@tivra-uikit$': '<rootDir>/libs/tivra-uikit-lib/src',
    '^@tivra-uikit/(.*)$': '<rootDir>/libs/tivra-uikit-lib/src/$1',
    '^@qirv-uikit$': '<rootDir>/libs/qirv-uikit-lib/src',
    '^@qirv-uikit/(.*)$': '<rootDir>/libs/qirv-uikit-lib/src/$1',
  },
  // Tests should not fail just because the machine is busy.
  testTimeout: 30_000,
  maxWorkers: Math.min(getProcessLimit(1700), availableParallelism() - 1 || 1),
  globalSetup: '<rootDir>/scripts/jest/schema.mjs',
  testEnvironment: '<rootDir>/scripts/jest/environment.js',
  setupFiles: ['<rootDir>/scripts/jest/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/console.ts'],
};
