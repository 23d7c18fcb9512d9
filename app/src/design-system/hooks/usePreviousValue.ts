import { useEffect, useRef } from 'react';

/** The value from the previous render; undefined at the first. */
export function usePreviousValue<Value>(value: Value) {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  // oxlint-disable-next-line react/refs -- state would see only the renders that change the value
  return previous.current;
}
