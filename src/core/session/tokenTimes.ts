/** How far the provider's clock is ahead of this phone's, which may be hours wrong. */
let clockOffset = 0;

const now = () => Date.now() + clockOffset;

function readClaims(token: string): { exp?: unknown; sub?: unknown } {
  try {
    const payload = (token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/');
    return JSON.parse(atob(payload));
  } catch {
    console.warn('OID: Unable to parse token!');
    return {};
  }
}

/** The expiry of a JWT as a timestamp; null if it has none. */
function readExpiry(token: string): number | null {
  const { exp } = readClaims(token);
  return typeof exp === 'number' ? exp * 1000 : null;
}

/** The token's subject, which identifies the user across sign-ins. */
export const readSubject = (token: string): string => String(readClaims(token).sub ?? '');

/** Derives the provider's clock from a new token and its lifetime in seconds. */
export function syncClockOffset(token: string, lifetime?: number) {
  const expiry = readExpiry(token);
  if (expiry && lifetime) clockOffset = expiry - lifetime * 1000 - Date.now();
}

export function willTokenBeValidAfter(token: string | null | undefined, seconds = 0): boolean {
  const expiry = token ? readExpiry(token) : null;
  return expiry !== null && now() + seconds * 1000 < expiry;
}

/** How long the token is still valid: negative once it has expired, 0 if it has no expiry. */
export function tokenValidBeforeMs(token: string | null | undefined): number {
  const expiry = token ? readExpiry(token) : null;
  return expiry === null ? 0 : expiry - now();
}
