/** A deep copy of records, lists and maps, several times faster than `structuredClone`. */
export function copy<Value>(value: Value): Value;
export function copy(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copy);
  if (value instanceof Map) return new Map(Array.from(value, ([key, each]) => [key, copy(each)]));

  const copied: Record<string, unknown> = { ...value };
  for (const key in copied) {
    if (typeof copied[key] === 'object') copied[key] = copy(copied[key]);
  }
  return copied;
}
