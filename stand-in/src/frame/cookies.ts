/** The cookies that came with a request, and those that its response sets. */
export class Cookies {
  private readonly changes = new Map<string, string>();
  private readonly received: Map<string, string>;

  constructor(header: string | null) {
    this.received = new Map(header?.split(';').map(pairOf));
  }

  get(name: string) {
    return this.received.get(name);
  }

  /** A cookie without an expiry is removed when the app starts. */
  set(name: string, value: string, end?: number) {
    const expires = end === undefined ? '' : `; Expires=${new Date(end).toUTCString()}`;
    this.changes.set(name, `${name}=${value}; Path=/; HttpOnly; SameSite=Lax${expires}`);
  }

  clear(name: string) {
    this.set(name, '', 0);
  }

  writeTo(response: Response) {
    for (const cookie of this.changes.values()) response.headers.append('Set-Cookie', cookie);
    return response;
  }
}

export function pairOf(cookie: string): [name: string, value: string] {
  const [name = '', value = ''] = cookie.trim().split(/[=;]/);
  return [name, value];
}
