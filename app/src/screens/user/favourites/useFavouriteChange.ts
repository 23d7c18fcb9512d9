import type { UnknownAction } from '@reduxjs/toolkit';
import type { CommonTypes } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed, resultOf } from '#app/components/failures/requestResult';
import { useIsMounted, useModalNavigation } from '#app/Hooks';

export type Change = (onComplete: CommonTypes.OnComplete<unknown>) => UnknownAction;
export type FailureModal = 'ErrorModal' | 'FailedModal';

/**
 * Sends a change of the account and reports whether it was saved. A failure is always shown.
 * `onSaved` is skipped when the customer has navigated away meanwhile.
 */
export function useFavouriteChange(failureModal: FailureModal, onSaved?: () => void) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();

  return async (change: Change) => {
    const isSaved = !hasFailed(await resultOf(onComplete => dispatch(change(onComplete))));
    if (!isSaved) modals.navigate(failureModal);
    else if (isMounted()) onSaved?.();
    return isSaved;
  };
}
