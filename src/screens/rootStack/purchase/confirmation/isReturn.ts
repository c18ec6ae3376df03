/**
 * Whether the bank has redirected back to our site. Searching the text is not enough: banks also
 * put our address into the query or path of their own URLs.
 */
export function isReturn(address: string, webDomain: string): boolean {
  const own = new URL(`https://${webDomain}`);
  const { host, pathname } = new URL(address);
  return `.${host}`.endsWith(`.${own.host}`) && pathname.startsWith(own.pathname);
}
