import { useEffect, useEffectEvent, useReducer, useState } from 'react';

const RETRY_DELAY_MS = 1000;

/** The last response for each key, for the whole run of the app. */
const cache = new Map<string, unknown>();

/**
 * Returns the cached response at once, then a fresh one, and again every `everyMs` while mounted. A
 * failed load is tried once more, and keeps the last response. Keys are compared by content.
 */
export function useQuery<Data>(key: unknown, load: () => Promise<Data>, everyMs: number) {
  const id = JSON.stringify(key);
  const [round, refetch] = useReducer((count: number) => count + 1, 0);
  const [settled, setSettled] = useState<{ id: string; round: number; response: unknown }>();
  const loadLatest = useEffectEvent(load);

  useEffect(() => {
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;

    async function attempt(canRetry: boolean) {
      const response = await loadLatest().catch(() => undefined);
      if (!isCurrent) return;
      if (response === undefined && canRetry) {
        timer = setTimeout(attempt, RETRY_DELAY_MS, false);
        return;
      }
      if (response !== undefined) cache.set(id, response);
      setSettled({ id, round, response: cache.get(id) });
      // Not `refetch`: its loader would hide a failure, and the buttons that come with it.
      timer = setTimeout(attempt, everyMs, true);
    }
    void attempt(true);

    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [id, round, everyMs]);

  const isFetching = settled?.id !== id || settled.round !== round;
  const response = settled?.id === id ? settled.response : cache.get(id);
  return { data: response as Data | undefined, isFetching, refetch };
}
