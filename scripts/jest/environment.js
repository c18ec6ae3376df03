// Once nothing is left to do, a worker goes at once: Jest takes half a second for a test that never
// ends, and clearing its large memory takes longer.
process.once('beforeExit', () => process.exit());

module.exports = require('@react-native/jest-preset/jest/react-native-env');
