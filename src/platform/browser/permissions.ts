import { persistentStorage } from '@/platform/browser/storage';

export type PermissionName = 'camera' | 'push' | 'tracking';
export type PermissionAnswer = 'authorized' | 'denied';

const getStorageKey = (name: PermissionName) => `tivra.permission.${name}`;

/** Stored in the browser as "tivra.permission.camera", for example. */
export function readPermission(name: PermissionName): PermissionAnswer | null {
  const stored = persistentStorage.getItem(getStorageKey(name));
  return stored === 'authorized' || stored === 'denied' ? stored : null;
}

export const writePermission = (name: PermissionName, answer: PermissionAnswer) =>
  persistentStorage.setItem(getStorageKey(name), answer);
