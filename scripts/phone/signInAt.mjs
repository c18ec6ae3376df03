/** Signs a person in on the provider's page, like a browser, and returns the redirect URL. */
export async function signInAt(address, person) {
  const cookies = new Map();

  async function visit(url, options) {
    const cookie = [...cookies].map((pair) => pair.join('=')).join('; ');
    const response = await fetch(url, { ...options, redirect: 'manual', headers: { cookie } });
    for (const text of response.headers.getSetCookie()) {
      const [name, value] = text.split(';')[0].split('=');
      cookies.set(name, value);
    }
    const next = response.headers.get('location');
    if (!next) return url;
    const { href, protocol } = new URL(next, url);
    return protocol === 'http:' ? visit(href) : href;
  }

  const page = await visit(address);
  return visit(page, { method: 'POST', body: new URLSearchParams({ person }) });
}
