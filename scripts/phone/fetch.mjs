/** The native half of the app's `fetch`. Redirects the sandbox's default address to this one. */
export function createFetch({ Emitter, endApp, sandboxUrl }) {
  class NativeResponse extends Emitter {
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    get status() {
      return this.answer.status;
    }
    get url() {
      return this.answer.url;
    }
    text() {
      return this.answer.text();
    }
    arrayBuffer() {
      return this.answer.arrayBuffer();
    }
    async startStreaming() {
      return new Uint8Array(await this.answer.arrayBuffer());
    }
  }

  class NativeRequest extends Emitter {
    attempt = new AbortController();

    constructor(response) {
      super();
      this.response = response;
    }
    async start(address, { method, headers, credentials }, body) {
      if (credentials !== 'omit') endApp(`${address} would receive a previous user's cookies`);
      if (!sandboxUrl) return new Promise(() => {});
      const url = address.replace(/^http:\/\/(localhost|10\.0\.2\.2):4400/, sandboxUrl);
      const { signal } = this.attempt;
      this.response.answer = await fetch(url, { method, headers, body, signal });
    }
    cancel() {
      this.attempt.abort();
    }
  }

  return { NativeRequest, NativeResponse };
}
