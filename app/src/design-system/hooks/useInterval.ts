import { useEffect, useEffectEvent } from 'react';

/** Each tick calls the newest `callback`. Without a delay, or with 0, nothing ticks. */
export function useInterval(callback: () => void, delayMs?: number) {
  const tick = useEffectEvent(callback);

  useEffect(() => {
    if (!delayMs) return;
    const timer = setInterval(() => tick(), delayMs);
    return () => clearInterval(timer);
  }, [delayMs]);
}
