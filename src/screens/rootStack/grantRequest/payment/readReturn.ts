/** Where the payment page wants to go. */
export type Return = { kind: 'elsewhere' | 'left' } | { kind: 'order'; orderId: string };

/**
 * The payment service sends the user back to the product's own domain: to the order, or, when they
 * have left without paying, to any other page.
 */
export function readReturn(address: string, webDomain: string): Return {
  const { host, pathname } = new URL(address);
  const ownHost = new URL(`https://${webDomain}`).host;
  if (host !== ownHost && !host.endsWith(`.${ownHost}`)) return { kind: 'elsewhere' };
  const orderId = /\bprocess\/(?:.*\/)?([^/]+)$/.exec(pathname)?.[1];
  return orderId ? { kind: 'order', orderId } : { kind: 'left' };
}
