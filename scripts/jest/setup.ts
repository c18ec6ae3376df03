import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => ({
  ...require('react-native-reanimated/mock'),
  // Missing in the mock. Tests run with reduced motion.
  useReducedMotion: () => true,
  // The mock's own version returns a plain value.
  makeMutable: require('react-native-reanimated/mock').useSharedValue,
}));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-mmkv', () => ({
  createMMKV: require('react-native-mmkv/lib/createMMKV/createMockMMKV').createMockMMKV,
}));
// No native view stands behind a sheet's list.
jest.mock('@gorhom/bottom-sheet/lib/commonjs/utilities/findNodeHandle', () => ({
  findNodeHandle: () => 1,
}));
// Don't wait for a gateway that may still be processing a change.
jest.mock('@/core/gateway/timeouts', () => ({
  ...jest.requireActual<object>('@/core/gateway/timeouts'),
  OUTCOME_TIMEOUT: 0,
  getMutationDeadline: () => 0,
}));
