const services = require('./app.services.json');

// Xcode and Android Studio read this file too, without the settings that Expo's commands load.
try {
  process.loadEnvFile(`${__dirname}/.env.local`);
} catch {
  // There need not be one.
}

const { env } = process;
const isLocal = !env.TIVRA_PROFILE || env.TIVRA_PROFILE === 'local';
const isConnected = ({ settings }) => !isLocal && settings.every((name) => env[name]);

const leftOut = { platforms: { android: null, ios: null } };
const unused = Object.values(services)
  .filter((service) => !isConnected(service))
  .flatMap(({ packages }) => packages);

module.exports = {
  dependencies: {
    // Android's messages come through expo-notifications; two receivers would take them in turns.
    '@react-native-firebase/messaging': { platforms: { android: null } },
    ...Object.fromEntries(unused.map((name) => [name, leftOut])),
  },
};
