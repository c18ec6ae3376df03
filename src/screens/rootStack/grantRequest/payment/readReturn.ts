/** Where the payment page wants to go. */
export type Return = { kind: 'elsewhere' | 'left' } | { kind: 'order'; orderId: string };

/**
 * The payment provider redirects to our own domain: to the order, or to any other page if the user
 * has left without paying.
 */
export function readReturn(address: string, webDomain: string): Return {
  const { host, pathname } = new URL(address);
  const ownHost = new URL(`https://${webDomain}`).host;
  if (host !== ownHost && !host.endsWith(`.${ownHost}`)) return { kind: 'elsewhere' };
  const orderId = /\bprocess\/(?:.*\/)?([^/]+)$/.exec(pathname)?.[1];
  return orderId ? { kind: 'order', orderId } : { kind: 'left' };
}
