import type { CommonTypes } from '@zenta/core';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useSend } from '#app/components/requests/useRequest';
import { useModalNavigation, useUntilInFront } from '#app/Hooks';
import { useTellFailure } from '../useTellFailure';

export type Change = (onComplete: CommonTypes.OnComplete) => CommonTypes.RequestAction<void>;
export type FailureModal = 'ErrorModal' | 'FailedModal';

/**
 * Sends a change of the account and reports whether it was saved. `onSaved` waits while the customer
 * looks at another tab, and is skipped when they have left.
 */
export function useFavouriteChange(failureModal: FailureModal, onSaved?: () => void) {
  const send = useSend();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();
  const tellFailure = useTellFailure();

  return async (change: Change) => {
    const result = await send(change);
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
