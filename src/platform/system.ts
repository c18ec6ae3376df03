import Constants from 'expo-constants';

import { localEntries, tabEntries } from '@/platform/browser/storage';
import type { System } from '@/platform/system.types';
import { createUuid } from '@/platform/uuid';

const OS_KEY = 'tivra.os';
const DEVICE_KEY = 'tivra.device';

const phones = {
  ios: { name: 'iOS', osVersion: '26.0', brand: 'Apple' },
  android: { name: 'Android', osVersion: '16', brand: 'Google' },
};

/** Browsers simulate an iPhone, or with "?os=android" an Android phone until the tab is closed. */
function playedOs(): System['os'] {
  const search = typeof location === 'undefined' ? '' : location.search;
  const asked = new URLSearchParams(search).get('os');
  if (asked) tabEntries.setItem(OS_KEY, asked);
  return tabEntries.getItem(OS_KEY) === 'android' ? 'android' : 'ios';
}

function deviceId(): string {
  const known = localEntries.getItem(DEVICE_KEY);
  if (known) return known;
  const created = createUuid();
  localEntries.setItem(DEVICE_KEY, created);
  return created;
}

const os = playedOs();

export const system: System = {
  os,
  ...phones[os],
  appVersion: Constants.expoConfig?.version ?? '0.0.0',
  uniqueId: deviceId(),
};
