import { useCallback, useState } from 'react';
import { useLatest } from './useLatest';

export function useStateWithSideEffect<Value>(
  initialValue: Value,
  sideEffect: (value: Value) => void,
) {
  const [value, setValue] = useState(initialValue);
  const latestSideEffect = useLatest(sideEffect);

  const set = useCallback(
    (next: Value) => {
      setValue(next);
      latestSideEffect.current(next);
    },
    [latestSideEffect],
  );

  return [value, set] as const;
}
