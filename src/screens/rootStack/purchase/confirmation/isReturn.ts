/**
 * Whether the bank has redirected back to our site. Searching the text is not enough: banks also
 * put our address into the query or path of their own URLs.
 */
export function isReturn(url: string, webDomain: string): boolean {
  const site = new URL(`https://${webDomain}`);
  const { host, pathname } = new URL(url);
  return `.${host}`.endsWith(`.${site.host}`) && pathname.startsWith(site.pathname);
}
