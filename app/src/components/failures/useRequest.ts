import type { UnknownAction } from '@reduxjs/toolkit';
import type { CommonTypes } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useUntilInFront } from '#app/design-system/navigation/useWhileInFront';
import { resultOf } from './requestResult';

/**
 * Returns the function that sends a request and resolves with its result. It resolves only while the
 * screen that asked is in front, so what follows never covers or closes another page. If the traveller
 * has left that screen for good, it never resolves.
 */
export function useRequest() {
  const dispatch = useDispatch();
  const untilInFront = useUntilInFront();

  return useCallback(
    async <Data>(create: (onComplete: CommonTypes.OnComplete<Data>) => UnknownAction) => {
      const result = await resultOf<Data>(onComplete => dispatch(create(onComplete)));
      await untilInFront();
      return result;
    },
    [dispatch, untilInFront],
  );
}
