const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const nameOf = ({ $ }) => $['android:name'];
const replace = (entries = [], entry) => [
  ...entries.filter((other) => nameOf(other) !== nameOf(entry)),
  entry,
];

/** Resolves conflicts between the manifests of Android's libraries. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    // The model that Google Play downloads with the app. expo-camera requests its barcode scanner's
    // instead, which isn't built in.
    app['meta-data'] = replace(app['meta-data'], {
      $: {
        'android:name': 'com.google.mlkit.vision.DEPENDENCIES',
        'android:value': 'ocr',
        'tools:replace': 'android:value',
      },
    });
    // Clashes with the web view's provider, which pages need to take photos. The app needs no other.
    app.provider = replace(app.provider, {
      $: { 'android:name': 'com.reactnativestripesdk.StripeFileProvider', 'tools:node': 'remove' },
    });
    return manifest;
  });
