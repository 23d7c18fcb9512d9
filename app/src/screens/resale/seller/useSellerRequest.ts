import { type CommonTypes, Store } from '@zenta/core';
import { useSelector, useStore } from 'react-redux';
import { hasFailed } from '#app/components/requests/requestResult';

const { selectors } = Store.AfterSale;

/** The status of an offer or a withdrawal. */
export function useSellerRequest() {
  const store = useStore<CommonTypes.RootState>();

  return {
    isSending: useSelector(selectors.vedereviroIsLoadingSelector),
    // A refusal with its own message completes without an error, like a success without a body.
    hasSucceeded: (result: CommonTypes.CompletionResult) =>
      !hasFailed(result) &&
      (!!result.data || !selectors.vedereviroErrorMessageSelector(store.getState())),
  };
}
