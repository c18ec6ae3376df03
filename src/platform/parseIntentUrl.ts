/**
 * Parses an `intent:` URL, by which web pages open apps on Android: returns `bank://pay` for
 * `intent://pay#Intent;scheme=bank;package=com.bank;end`, and a fallback page if the app isn't
 * installed. Any other URL stays as it is.
 */
export function parseIntentUrl(url: string): { target: string; fallback?: string } {
  const [, rest = '', list = ''] = /^intent:(.*)#Intent;(.*)/i.exec(url) ?? [];
  const extras = Object.fromEntries(list.split(';').map((extra) => extra.split('=')));
  const fallback = decodeURIComponent(extras['S.browser_fallback_url'] ?? '');
  return {
    target: extras.scheme ? `${extras.scheme}:${rest}` : url,
    fallback: /^https?:/i.test(fallback) ? fallback : undefined,
  };
}
