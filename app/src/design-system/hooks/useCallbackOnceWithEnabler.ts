import { type DependencyList, useCallback, useRef } from 'react';

/** Returns `[enable, run]`: each `enable()` lets one `run()` through to the callback. */
export function useCallbackOnceWithEnabler<Args extends unknown[]>(
  callback: (...args: Args) => void,
  dependencies: DependencyList,
) {
  const isEnabled = useRef(false);

  const enable = useCallback(() => {
    isEnabled.current = true;
  }, []);

  const run = useCallback((...args: Args) => {
    if (!isEnabled.current) return;
    isEnabled.current = false;
    callback(...args);
    // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller names them
  }, dependencies);

  return [enable, run] as const;
}
