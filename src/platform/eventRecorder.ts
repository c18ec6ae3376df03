import { settings } from '@/platform/settings';
import type { EventProperties, VendorName } from '@/platform/vendors.types';
import { whenIdle } from '@/platform/whenIdle';

const queue: string[] = [];

function send() {
  if (queue.length === 0) return;
  const body = `{"events":[${queue.splice(0).join(',')}]}`;
  // `keepalive` lets the request outlive the page, like a beacon.
  void fetch(`${settings.sandboxUrl}/analytics`, { method: 'POST', body, keepalive: true }).catch(
    () => undefined,
  );
}

/**
 * Sends what a service would receive to the sandbox, where it can be read back. Events are batched
 * until the page is idle or closes.
 */
export function recordEvent(
  service: VendorName,
  kind: string,
  name: string,
  properties?: EventProperties,
) {
  // Unit tests have no browser to send from.
  if (typeof document === 'undefined') return;
  if (queue.push(JSON.stringify({ service, kind, name, properties })) > 1) return;
  whenIdle(send);
  addEventListener('pagehide', send);
}
