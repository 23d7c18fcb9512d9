import { refuse } from './refusal';

export const CLIENTS = ['data', 'search', 'sales', 'card'] as const;
export type Client = (typeof CLIENTS)[number];

/** "POST /Sale/{bookingNumber}/addOptions". A last "*" takes the rest of the path. */
export type Route = `${'GET' | 'POST' | 'PUT' | 'DELETE'} /${string}`;

export const pathOf = (route: Route) => route.slice(route.indexOf('/'));

export function clientOf({ route, client }: { route: Route; client?: Client }): Client {
  if (client) return client;
  if (route.includes(' /Data/')) return 'data';
  return route.includes(' /Calendar/') ? 'search' : 'sales';
}

/**
 * Returns a lookup of the entries for a method and a path. Literal segments win over placeholders.
 */
export function createRouter<Entry extends { route: Route }>(entries: Entry[]) {
  const table = entries.map(entry => ({
    entry,
    pattern: patternOf(entry.route),
    placeholders: entry.route.split(/[{*]/).length,
  }));

  return (method: string, path: string) => {
    const line = `${method} ${path}`;
    const found = table.filter(({ pattern }) => pattern.test(line));
    const fewest = Math.min(...found.map(({ placeholders }) => placeholders));

    return found
      .filter(({ placeholders }) => placeholders === fewest)
      .map(({ entry, pattern }) => ({ entry, params: { ...pattern.exec(line)?.groups } }));
  };
}

function patternOf(route: Route) {
  const source = route
    .replaceAll('.', '\\.')
    .replace(/\{(\w+)\}/g, '(?<$1>[^/]+)')
    .replace(/\*$/, '.*');
  return new RegExp(`^${source}$`, 'i');
}

export function decodeSegment(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return refuse(400, 'The path is not well encoded');
  }
}
