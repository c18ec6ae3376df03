import { settings } from '@/platform/settings';
import type { EventProperties, VendorName } from '@/platform/vendors.types';

const silentVendors = new Set<VendorName>();

/** Stands in for a vendor without settings: the sandbox hears of it, other profiles nobody. */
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
      body: JSON.stringify({ service, kind, name, properties }),
    }).catch(() => undefined);
    return;
  }
  if (silentVendors.has(service)) return;
  silentVendors.add(service);
  console.info(`[${service}] has no settings and stays silent`);
}
