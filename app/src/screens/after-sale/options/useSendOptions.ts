import { type AfterSaleTypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed, resultOf } from '#app/components/failures/requestResult';
import { useModalNavigation, useUntilInFront } from '#app/Hooks';

/** Returns the function that sends options, shows a failure, and reports whether to continue. */
export function useSendOptions() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();

  return async (submission: AfterSaleTypes.OptionsSubmission) => {
    const result = await resultOf<void>(onComplete =>
      dispatch(Store.AfterSale.actions.submitOptions(submission, onComplete)),
    );
    // Never goes on when the traveller gives the change up meanwhile.
    await untilInFront();

    if (hasFailed(result)) modals.navigate('ErrorModal');
    return !hasFailed(result);
  };
}
