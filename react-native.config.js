const services = require('./app.services.json');

// Xcode and Android Studio run this file too, without the .env.local that Expo's commands load.
try {
  process.loadEnvFile(`${__dirname}/.env.local`);
} catch {
  // The file is optional.
}

const { env } = process;
const isLocal = !env.TIVRA_PROFILE || env.TIVRA_PROFILE === 'local';
const isConnected = ({ settings }) => !isLocal && settings.every((name) => env[name]);

const excluded = { platforms: { android: null, ios: null } };
const unconnectedPackages = Object.values(services)
  .filter((service) => !isConnected(service))
  .flatMap(({ packages }) => packages);

module.exports = {
  dependencies: {
    // On Android, expo-notifications receives push messages; a second receiver would compete.
    '@react-native-firebase/messaging': { platforms: { android: null } },
    ...Object.fromEntries(unconnectedPackages.map((name) => [name, excluded])),
  },
};
