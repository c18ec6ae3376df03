import { Buffer } from 'node:buffer';
import { createHash, getRandomValues, randomUUID } from 'node:crypto';

import { createBrowser, createBrowserPage } from './browser.mjs';
import { createCamera, createDocumentPicker, createPhotoPicker } from './camera.mjs';
import { createFetch } from './fetch.mjs';
import { createSecureStore } from './stores.mjs';

/** iOS kills an app that asks for one of these without a usage description in Info.plist. */
const usageTexts = {
  CalendarNext: { requestCalendarPermissions: 'NSCalendarsWriteOnlyAccessUsageDescription' },
  ExpoTrackingTransparency: { requestPermissionsAsync: 'NSUserTrackingUsageDescription' },
  ExponentImagePicker: {
    requestCameraPermissionsAsync: 'NSCameraUsageDescription',
    requestMediaLibraryPermissionsAsync: 'NSPhotoLibraryUsageDescription',
  },
};

/** Characters in the page images of a long scan. */
const LONG_SCAN = 21 * 1024 * 1024;

const mapValues = (record, change) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

/** Stubs for Expo's and our own modules, as far as the app needs their results. */
export function describeExpoModules(phone) {
  const { isIphone, infoPlist, files, killApp } = phone;

  function requestPermission(usageText) {
    if (isIphone && !infoPlist[usageText]) killApp(`Info.plist has no ${usageText}`);
    return { status: 'granted', granted: true };
  }
  const permissions = mapValues(usageTexts, (methods) =>
    mapValues(methods, (text) => async () => requestPermission(text)),
  );

  return {
    ...permissions,
    ...createCamera(phone),
    BrowserPage: createBrowserPage(phone),
    ChosenDocuments: { copy: async (document, copy) => void files.copy(document, copy) },
    Downloads: {},
    ExpoApplication: { nativeApplicationVersion: '1.0.0', androidId: 'phone' },
    ExpoBrightness: phone.brightness.module,
    ExpoCrypto: {
      getRandomValues,
      randomUUID,
      digestStringAsync: async (algorithm, text, { encoding }) =>
        createHash(algorithm.replace('-', '')).update(text).digest(encoding),
    },
    ExpoDocumentPicker: createDocumentPicker(phone),
    ExpoDevice: { osName: 'Phone', osVersion: '1', brand: 'Phone' },
    ExpoFetchModule: createFetch(phone),
    ExpoLinking: { getLinkingURL: () => phone.earlyLink ?? null },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB' }],
      getCalendars: () => [{ timeZone: 'Europe/Paris' }],
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => ({ status: 'granted', granted: true }),
    },
    ExpoNotificationPresenter: {
      dismissAllNotificationsAsync: async () => void phone.shownMessages.splice(0),
    },
    ExpoPushTokenManager: {
      getDevicePushTokenAsync: phone.firebase.getSystemToken,
      unregisterForNotificationsAsync: phone.firebase.deleteToken,
    },
    ExpoSecureStore: createSecureStore(
      phone.stores.open('secure'),
      phone.stores.open('keys'),
      killApp,
    ),
    ExpoSharing: {
      // The user saves the file. iOS saves pictures to the photo library.
      shareAsync: async (uri, { mimeType }) => {
        if (files.read(uri) === undefined) throw new Error(`Cannot read ${uri}`);
        // iOS appends its own extension for the type.
        const isRenamed = mimeType === 'image/jpeg' && !uri.endsWith('.jpeg');
        phone.pages.push(isRenamed ? `${uri}.jpeg` : uri);
        if (/\.(jpe?g|png)$/.test(uri)) requestPermission('NSPhotoLibraryAddUsageDescription');
        // Cancelling a mail resolves the call, but the sheet stays open for another choice.
        const chooseAgain = () => files.read(uri) ?? killApp(`${uri} was deleted too early`);
        if (isIphone) setTimeout(chooseAgain, 100);
      },
    },
    ExpoSplashScreen: phone.splash,
    ExpoTrackingTransparency: {
      ...permissions.ExpoTrackingTransparency,
      getPermissionsAsync: async () => ({ status: 'denied' }),
    },
    ExpoWebBrowser: createBrowser(phone),
    ExponentImagePicker: { ...permissions.ExponentImagePicker, ...createPhotoPicker(phone) },
    ExponentConstants: { manifest: JSON.stringify({ extra: phone.settings }) },
    FileSystem: files.module,
    MessageSharing: {
      share: async (_uri, _type, message) => void phone.pages.push(message),
    },
    PdfPages: {
      // A scan of many pages.
      draw: async (document) => [
        Buffer.from(document, 'base64').toString('latin1'),
        'x'.repeat(LONG_SCAN),
      ],
    },
    ...(!isIphone && {
      SecretsKey: { delete: async (service) => void phone.stores.open('keys').delete(service) },
    }),
    PrivateScreen: { set: async (isPrivate) => void (phone.window.isPrivate = isPrivate) },
  };
}
