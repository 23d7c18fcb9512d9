import { useLayoutEffect, useRef } from 'react';

/** For a function that keeps its identity and must still see the newest `value`. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
