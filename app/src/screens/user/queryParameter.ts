/** Parsed by hand, because `URL` refuses an address without a host. */
export function queryParameter(address: string, name: string) {
  const [, query] = /^[^?#]*\?([^#]*)/.exec(address) ?? [];
  return new URLSearchParams(query).get(name);
}
