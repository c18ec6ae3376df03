// Exit as soon as a worker is done: freeing its large heap takes longer than the 500 ms after which
// Jest reports a leak.
process.once('beforeExit', () => process.exit());

module.exports = require(require('jest-expo/jest-preset').testEnvironment);
