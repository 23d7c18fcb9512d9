import { useEffect, useEffectEvent } from 'react';

/** Runs `effect` on mount and each time `trigger` changes, and for no other reason. */
export function useEffectOnChange(trigger: unknown, effect: () => void) {
  const run = useEffectEvent(effect);
  useEffect(() => void run(), [trigger]);
}
