const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const nameOf = ({ $ }) => $['android:name'];
const replace = (entries = [], entry) => [
  ...entries.filter((one) => nameOf(one) !== nameOf(entry)),
  entry,
];

/** Settles what Android's libraries say against one another in their manifests. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    // Google's services fetch these with the app. The camera's library asks for the first alone.
    app['meta-data'] = replace(app['meta-data'], {
      $: {
        'android:name': 'com.google.mlkit.vision.DEPENDENCIES',
        'android:value': 'barcode_ui,ocr',
        'tools:replace': 'android:value',
      },
    });
    // It has the address of the web view's, which takes photos for pages; the app needs no other.
    app.provider = replace(app.provider, {
      $: { 'android:name': 'com.reactnativestripesdk.StripeFileProvider', 'tools:node': 'remove' },
    });
    return manifest;
  });
