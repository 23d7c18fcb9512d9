import { type DependencyList, useEffect, useState } from 'react';

type Outcome<Value> = [value: Value, error: unknown, isPending: boolean];

/** Tracks a promise. The last result stays while a newer promise is pending. */
export function usePromiseSubscription<Value>(
  source: Promise<Value> | (() => Promise<Value>),
  initialValue: Value,
  dependencies: DependencyList,
) {
  const [outcome, setOutcome] = useState<Outcome<Value>>([initialValue, undefined, true]);

  useEffect(() => {
    let isWanted = true;
    const take = async () => (typeof source === 'function' ? source() : source);

    take().then(
      value => isWanted && setOutcome([value, undefined, false]),
      error => isWanted && setOutcome([initialValue, error, false]),
    );
    return () => {
      isWanted = false;
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names them
  }, dependencies);

  return outcome;
}
