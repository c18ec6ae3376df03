/** The native half of the app's `fetch`. Redirects the sandbox's default address to this one. */
export function createFetch({ Emitter, killApp, sandboxUrl }) {
  class NativeResponse extends Emitter {
    get _rawHeaders() {
      return [...this.response.headers];
    }
    get status() {
      return this.response.status;
    }
    get url() {
      return this.response.url;
    }
    text() {
      return this.response.text();
    }
    arrayBuffer() {
      return this.response.arrayBuffer();
    }
    async startStreaming() {
      return new Uint8Array(await this.response.arrayBuffer());
    }
  }

  class NativeRequest extends Emitter {
    controller = new AbortController();

    constructor(nativeResponse) {
      super();
      this.nativeResponse = nativeResponse;
    }
    async start(address, { method, headers, credentials }, body) {
      if (credentials !== 'omit') killApp(`${address} would receive a previous user's cookies`);
      if (!sandboxUrl) return new Promise(() => {});
      const url = address.replace(/^http:\/\/(localhost|10\.0\.2\.2):4400/, sandboxUrl);
      const { signal } = this.controller;
      this.nativeResponse.response = await fetch(url, { method, headers, body, signal });
    }
    cancel() {
      this.controller.abort();
    }
  }

  return { NativeRequest, NativeResponse };
}
