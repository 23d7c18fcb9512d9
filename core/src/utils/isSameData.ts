const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Compares by content. The order of keys does not count, nor does a key without a value. */
export function isSameData(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isRecord(one) || !isRecord(other)) return false;
  if (one instanceof Date) return other instanceof Date && +one === +other;
  return (
    Object.keys(one).every(key => isSameData(one[key], other[key])) &&
    Object.keys(other).every(key => one[key] !== undefined || other[key] === undefined)
  );
}
