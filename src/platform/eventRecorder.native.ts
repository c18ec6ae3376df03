import { settings } from '@/platform/settings';
import type { EventProperties, VendorName } from '@/platform/vendors.types';

/** Those whose missing connection has been logged. */
const reportedVendors = new Set<VendorName>();

/** Replaces a service that isn't connected: only the sandbox receives its events. */
export function recordEvent(
  service: VendorName,
  kind: string,
  name: string,
  properties?: EventProperties,
) {
  if (settings.profile === 'local') {
    fetch(`${settings.sandboxUrl}/analytics`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ events: [{ service, kind, name, properties }] }),
    }).catch(() => undefined);
    return;
  }
  if (reportedVendors.has(service)) return;
  reportedVendors.add(service);
  console.info(`[${service}] is not connected: its events are dropped`);
}
