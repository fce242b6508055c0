import { SharedObject } from './objects.mjs';

/** Requests to the platform, as far as the line carries them. */
export function createRequests(platform, line, checkAddress) {
  const cookies = new Map();
  const getCookie = () => [...cookies].map((pair) => pair.join('=')).join('; ');
  async function ask(address, { headers = [], credentials, ...request }) {
    await line.carry('answer', request.signal);
    const own = new Headers(headers);
    if (credentials !== 'omit') own.set('Cookie', getCookie());
    const reply = await fetch(address.replace(new URL(address).origin, platform), {
      ...request,
      headers: own,
    });
    for (const cookie of reply.headers.getSetCookie()) {
      const [, name, value] = cookie.match(/^([^=]+)=([^;]*)/);
      cookies.set(name, value);
    }
    return reply;
  }
  class NativeResponse extends SharedObject {
    get status() {
      return this.reply?.status ?? -1;
    }
    get url() {
      return this.reply?.url ?? '';
    }
    get _rawHeaders() {
      return [...(this.reply?.headers ?? [])];
    }
    text() {
      return this.reply.text();
    }
    arrayBuffer() {
      return this.reply.arrayBuffer();
    }
  }
  class NativeRequest extends SharedObject {
    #abort = new AbortController();
    constructor(response) {
      super();
      this.response = response;
    }
    async start(address, { method, headers, credentials }, body) {
      checkAddress(address);
      const { signal } = this.#abort;
      this.response.reply = await ask(address, {
        method,
        headers,
        credentials,
        body: body ?? undefined,
        signal,
      });
    }
    async cancel() {
      this.#abort.abort();
    }
  }
  return { ask, getCookie, module: { NativeRequest, NativeResponse } };
}
