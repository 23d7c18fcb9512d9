import type { UnknownAction } from '@reduxjs/toolkit';
import type { CommonTypes } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { causeOf, hasFailed, resultOf } from '#app/components/failures/requestResult';
import { useModalNavigation, useUntilInFront } from '#app/Hooks';
import { useTellFailure } from '../useTellFailure';

export type Change = (onComplete: CommonTypes.OnComplete<unknown>) => UnknownAction;
export type FailureModal = 'ErrorModal' | 'FailedModal';

/**
 * Sends a change of the account and reports whether it was saved. `onSaved` waits while the customer
 * looks at another tab, and is skipped when they have left.
 */
export function useFavouriteChange(failureModal: FailureModal, onSaved?: () => void) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();
  const tellFailure = useTellFailure();

  return async (change: Change) => {
    const result = await resultOf(onComplete => dispatch(change(onComplete)));
    const isSaved = !hasFailed(result);
    if (isSaved) void untilInFront().then(() => onSaved?.());
    else
      tellFailure(() =>
        failureModal === 'FailedModal'
          ? modals.navigate(failureModal)
          : modals.navigate(failureModal, { cause: causeOf(result) }),
      );
    return isSaved;
  };
}
