import { useState } from 'react';

/** Plain data that keeps its identity while its content stays the same, for an effect to depend on. */
export function useStableValue<Value>(value: Value) {
  const [kept, keep] = useState(value);
  if (kept === value || JSON.stringify(kept) === JSON.stringify(value)) return kept;

  keep(value);
  return value;
}
