import { useEffect, useEffectEvent, useReducer, useState } from 'react';

const RETRY_DELAY_MS = 1000;

/** The last response for each key. It ends with the token, as the next may be another traveller's. */
let cache = { token: undefined as string | undefined, responses: new Map<string, unknown>() };

const cached = (id: string, token?: string) =>
  cache.token === token ? cache.responses.get(id) : undefined;

function keep(id: string, token: string | undefined, response: unknown) {
  if (cache.token !== token) cache = { token, responses: new Map() };
  cache.responses.set(id, response);
}

/**
 * Returns the cached response at once, then a fresh one, and again every `everyMs` while mounted. A
 * failed load is tried once more, and keeps the last response. Keys are compared by content.
 */
export function useQuery<Data>(
  key: unknown,
  token: string | undefined,
  load: () => Promise<Data>,
  everyMs: number,
) {
  const id = JSON.stringify(key);
  const [round, refetch] = useReducer((count: number) => count + 1, 0);
  const [last, setLast] = useState<{ id: string; response: Data }>();
  const [settled, setSettled] = useState<{ id: string; round: number }>();

  const loadLatest = useEffectEvent(async () => {
    const response = await load();
    keep(id, token, response);
    return response;
  });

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
      if (response !== undefined) setLast({ id, response });
      setSettled({ id, round });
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
  // On the screen, a map outlives the renewal of its token.
  const data = last?.id === id ? last.response : (cached(id, token) as Data | undefined);
  return { data, isFetching, refetch };
}
