import { type AfterSaleTypes, Store } from '@zenta/core';
import { hasFailed } from '#app/components/requests/requestResult';
import { failureModalOf } from '#app/components/payment/paymentResult';
import { useRequest } from '#app/components/requests/useRequest';
import { useModalNavigation } from '#app/Hooks';

/** Returns the function that sends options, shows a failure, and reports whether to continue. */
export function useSendOptions() {
  const request = useRequest();
  const modals = useModalNavigation();

  return async (submission: AfterSaleTypes.OptionsSubmission) => {
    const result = await request(done => Store.AfterSale.actions.submitOptions(submission, done));
    if (hasFailed(result)) modals.navigate(...failureModalOf(result, true));
    return !hasFailed(result);
  };
}
