import Constants from 'expo-constants';

import { persistentStorage, tabStorage } from '@/platform/browser/storage';
import type { System } from '@/platform/system.types';
import { createUuid } from '@/platform/uuid';

const OS_KEY = 'tivra.os';
const DEVICE_KEY = 'tivra.device';

const phones = {
  ios: { name: 'iOS', osVersion: '26.0', brand: 'Apple' },
  android: { name: 'Android', osVersion: '16', brand: 'Google' },
};

/** Browsers simulate an iPhone, or with "?os=android" an Android phone until the tab is closed. */
function getEmulatedOs(): System['os'] {
  const search = typeof location === 'undefined' ? '' : location.search;
  const requestedOs = new URLSearchParams(search).get('os');
  if (requestedOs) tabStorage.setItem(OS_KEY, requestedOs);
  return tabStorage.getItem(OS_KEY) === 'android' ? 'android' : 'ios';
}

function readDeviceId(): string {
  const storedId = persistentStorage.getItem(DEVICE_KEY);
  if (storedId) return storedId;
  const newId = createUuid();
  persistentStorage.setItem(DEVICE_KEY, newId);
  return newId;
}

const os = getEmulatedOs();

export const system: System = {
  os,
  ...phones[os],
  appVersion: Constants.expoConfig?.version ?? '0.0.0',
  uniqueId: readDeviceId(),
};
