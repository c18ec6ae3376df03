type NavigationTarget =
  /** A page of the payment provider or the bank. */
  | { kind: 'external' }
  /** The user has left without paying. */
  | { kind: 'abandoned' }
  | { kind: 'order'; orderId: string };

/**
 * At the end, the payment provider redirects to our own domain: to the order, or to any other page
 * if the user has left without paying.
 */
export function classifyNavigation(url: string, webDomain: string): NavigationTarget {
  const { host, pathname } = new URL(url);
  const ownHost = new URL(`https://${webDomain}`).host;
  if (host !== ownHost && !host.endsWith(`.${ownHost}`)) return { kind: 'external' };
  const orderId = /\bprocess\/(?:.*\/)?([^/]+)$/.exec(pathname)?.[1];
  return orderId ? { kind: 'order', orderId } : { kind: 'abandoned' };
}
