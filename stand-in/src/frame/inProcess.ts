import { pairOf } from './cookies';

interface Server {
  fetch(request: Request): Response | Promise<Response>;
  now(): number;
}

/** A `fetch` that needs no port, with the cookie store of one device. */
export function inProcess(server: Server) {
  const jar = new Map<string, { value: string; end?: number }>();
  let starts = 0;

  const cookieHeader = () =>
    Array.from(jar)
      .filter(([, { end = Infinity }]) => end > server.now())
      .map(([name, { value }]) => `${name}=${value}`)
      .join('; ');

  function store(cookie: string) {
    const [name, value] = pairOf(cookie);
    const expires = /; Expires=([^;]+)/i.exec(cookie)?.[1];
    jar.set(name, { value, end: expires ? Date.parse(expires) : undefined });
  }

  const send: typeof fetch = async (input, { signal, ...init } = {}) => {
    signal?.throwIfAborted();
    const address = typeof input === 'string' ? new URL(input, 'http://localhost') : input;
    const request = new Request(address, init);
    const hasCookies = request.credentials === 'include';
    const sentIn = starts;
    if (hasCookies) request.headers.set('Cookie', cookieHeader());

    const response = await new Promise<Response>((resolve, reject) => {
      signal?.addEventListener('abort', () => reject(signal.reason));
      Promise.resolve(server.fetch(request)).then(resolve, reject);
    });
    if (response.type === 'error') throw new TypeError('Network request failed');

    // The connections of an app that was closed are closed too.
    if (hasCookies && sentIn === starts) response.headers.getSetCookie().forEach(store);
    return response;
  };

  return Object.assign(send, {
    clearCookies: () => jar.clear(),
    /** What a phone does when the app starts. */
    clearSessionCookies() {
      starts++;
      for (const [name, { end }] of jar) if (end === undefined) jar.delete(name);
    },
  });
}
