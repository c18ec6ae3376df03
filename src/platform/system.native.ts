import * as Application from 'expo-application';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import type { System } from '@/platform/system.types';
import { createUuid } from '@/platform/uuid';

const DEVICE_KEY = 'tivra.device';

/** iOS has no permanent device id. The keychain keeps ours when the app is reinstalled. */
function readKeychainId(): string {
  const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const newId = createUuid();
  try {
    const storedId = SecureStore.getItem(DEVICE_KEY, options);
    if (!storedId) SecureStore.setItem(DEVICE_KEY, newId, options);
    return storedId ?? newId;
  } catch {
    // A push message may start the app before the phone's first unlock.
    return newId;
  }
}

const os = Platform.OS === 'android' ? 'android' : 'ios';

export const system: System = {
  os,
  name: Device.osName ?? (os === 'android' ? 'Android' : 'iOS'),
  osVersion: Device.osVersion ?? '',
  brand: Device.brand ?? '',
  appVersion: Application.nativeApplicationVersion ?? '0.0.0',
  uniqueId: os === 'android' ? Application.getAndroidId() : readKeychainId(),
};
