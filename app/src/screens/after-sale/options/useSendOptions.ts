import { type AfterSaleTypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed, resultOf } from '#app/components/failures/requestResult';
import { useIsMounted, useModalNavigation } from '#app/Hooks';

/** Returns the function that sends options, shows a failure, and reports whether to continue. */
export function useSendOptions() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();

  return async (submission: AfterSaleTypes.OptionsSubmission) => {
    const result = await resultOf<void>(onComplete =>
      dispatch(Store.AfterSale.actions.submitOptions(submission, onComplete)),
    );
    // The traveller has given the change up without waiting.
    if (!isMounted()) return false;

    if (hasFailed(result)) modals.navigate('ErrorModal');
    return !hasFailed(result);
  };
}
