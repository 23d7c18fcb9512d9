/** The place of a value in a form. `_value` only carries the type. */
export type Path<Value = unknown> = { readonly _path: string; readonly _value?: Value };

/** A path whose members are the paths below it: `paths.passengers.adults[0].firstName`. */
export type FieldPath<Value> = Path<Value> & Below<NonNullable<Value>>;

type Below<Value> = [Value] extends [readonly (infer Item)[]]
  ? { readonly [index: number]: FieldPath<Item> }
  : [Value] extends [object]
    ? { readonly [Key in keyof Value]-?: FieldPath<Value[Key]> }
    : unknown;

export const joined = (path: string, key: string) => (path ? `${path}.${key}` : key);

/** Whether `path` is `outer` itself or lies below it. The empty path is the whole form. */
export const isWithin = (path: string, outer: string) =>
  !outer || path === outer || path.startsWith(`${outer}.`);

/** The same path is always the same object, so it can be a dependency of a hook. */
export function createPaths<Value>(_path = ''): FieldPath<Value> {
  const known = new Map<string, unknown>([['_path', _path]]);

  return new Proxy({ _path } as FieldPath<Value>, {
    get(_, key) {
      if (typeof key === 'symbol') return undefined;
      if (!known.has(key)) known.set(key, createPaths(joined(_path, key)));
      return known.get(key);
    },
  });
}

export const isGroup = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

// At each keystroke every field of a form looks for its value and its error.
const knownKeys = new Map<string, string[]>([['', []]]);

function keysOf(path: string) {
  const keys = knownKeys.get(path) ?? path.split('.');
  knownKeys.set(path, keys);
  return keys;
}

export const valueAt = (root: unknown, path: string) =>
  keysOf(path).reduce((group, key) => (isGroup(group) ? group[key] : undefined), root);

/** A copy that shares every branch that the path does not go through. */
export const withValueAt = <Root>(root: Root, path: string, value: unknown) =>
  replaced(root, keysOf(path), value) as Root;

function replaced(group: unknown, [key, ...rest]: string[], value: unknown): unknown {
  if (key === undefined) return value;

  const isList = isGroup(group) ? Array.isArray(group) : /^\d+$/.test(key);
  const member = replaced(isGroup(group) ? group[key] : undefined, rest, value);
  return Object.assign(isList ? [] : {}, group, { [key]: member });
}
