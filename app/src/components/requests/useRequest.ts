import type { CommonTypes } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useIsMounted } from '#app/design-system/hooks/useIsMounted';
import { useUntilInFront } from '#app/design-system/navigation/useWhileInFront';
import { unlessSilent } from './requestResult';

type Create<Data> = (done: CommonTypes.OnComplete) => CommonTypes.RequestAction<Data>;

/**
 * Returns the function that sends a request and resolves with its result, wherever the traveller is by
 * then. A request that the store drops never calls back, and counts as cancelled after a minute.
 */
export function useSend() {
  const dispatch = useDispatch();

  return useCallback(
    async <Data>(create: Create<Data>): Promise<CommonTypes.CompletionResult<Data>> => {
      const result = new Promise<CommonTypes.CompletionResult<Data>>(done =>
        dispatch(create(done as CommonTypes.OnComplete)),
      );
      return (await unlessSilent(result)) ?? { cancelled: true };
    },
    [dispatch],
  );
}

/**
 * Like `useSend`, but resolves only while the screen that asked is in front, so what follows never
 * covers or closes another page. If the traveller has left that screen for good, or it shows something
 * else now, it never resolves.
 */
export function useRequest() {
  const send = useSend();
  const isMounted = useIsMounted();
  const untilInFront = useUntilInFront();

  return useCallback(
    async <Data>(create: Create<Data>) => {
      const result = await send(create);
      await untilInFront();
      return isMounted() ? result : new Promise<never>(() => {});
    },
    [send, isMounted, untilInFront],
  );
}
