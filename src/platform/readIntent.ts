/**
 * The address that an `intent:` one describes, by which pages name apps on Android: `bank://pay` for
 * `intent://pay#Intent;scheme=bank;package=com.bank;end`. Any other stays as it is.
 */
export function readIntent(address: string): string {
  const [, rest = '', scheme] = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);/i.exec(address) ?? [];
  return scheme ? `${scheme}:${rest}` : address;
}
