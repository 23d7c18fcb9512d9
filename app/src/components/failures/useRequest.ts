import type { CommonTypes } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useIsMounted } from '#app/design-system/hooks/useIsMounted';
import { useUntilInFront } from '#app/design-system/navigation/useWhileInFront';
import { resultOf } from './requestResult';

/**
 * Returns the function that sends a request and resolves with its result. It resolves only while the
 * screen that asked is in front, so what follows never covers or closes another page. If the traveller
 * has left that screen for good, or it shows something else now, it never resolves.
 */
export function useRequest() {
  const dispatch = useDispatch();
  const isMounted = useIsMounted();
  const untilInFront = useUntilInFront();

  return useCallback(
    async <Data>(create: (done: CommonTypes.OnComplete) => CommonTypes.RequestAction<Data>) => {
      const result = await resultOf<Data>(done => dispatch(create(done as CommonTypes.OnComplete)));
      await untilInFront();
      return isMounted() ? result : new Promise<never>(() => {});
    },
    [dispatch, isMounted, untilInFront],
  );
}
