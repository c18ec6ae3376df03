import type { RemoteConfigService } from '@/platform/remoteConfigService.types';
import { settings } from '@/platform/settings';

let defaults: Record<string, string> = {};
let active: Record<string, string> = {};

async function fetchAndActivate(): Promise<boolean> {
  if (settings.profile !== 'local') return false;
  const response = await fetch(`${settings.sandboxUrl}/remote-config`);
  if (!response.ok) throw new Error(`The sandbox responded with ${response.status}`);
  const before = JSON.stringify(active);
  active = await response.json();
  return JSON.stringify(active) !== before;
}

/** The sandbox's texts; other profiles only have their defaults. */
export const sandboxRemoteConfig: RemoteConfigService = {
  setDefaults: async (texts) => {
    defaults = texts;
  },
  setMinimumFetchInterval: async () => undefined,
  fetchAndActivate,
  activate: fetchAndActivate,
  getText: (key) => active[key] ?? defaults[key],
  subscribe: (listener) => {
    if (settings.profile !== 'local' || typeof EventSource === 'undefined') return () => undefined;
    const updates = new EventSource(`${settings.sandboxUrl}/remote-config/updates`);
    updates.onmessage = () => listener();
    return () => updates.close();
  },
};
