import { settings } from '@/platform/settings';
import type { EventProperties, VendorName } from '@/platform/vendors.types';

/** Hands what a vendor would receive to the sandbox, where it can be read back. */
export function recordEvent(
  service: VendorName,
  kind: string,
  name: string,
  properties?: EventProperties,
) {
  // Unit tests have no browser to send from.
  if (typeof document === 'undefined') return;
  const body = JSON.stringify({ service, kind, name, properties });
  // Outlives its page, as a beacon does, without keeping this one waiting.
  void fetch(`${settings.sandboxUrl}/analytics`, { method: 'POST', body, keepalive: true }).catch(
    () => undefined,
  );
}
