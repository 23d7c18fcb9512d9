import { type AfterSaleTypes, type APITypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasFailed, resultOf } from '../../../components/failures/requestResult';
import { useIsMounted } from '../../../design-system/hooks/useIsMounted';
import { useModalNavigation } from '../../../Hooks';

const { actions, selectors } = Store.AfterSale;

/** The options on sale for a journey. They are loaded again after each change to the booking. */
export function useOffer(direction: APITypes.Direction) {
  const dispatch = useDispatch();
  const bookingStatus = useSelector(selectors.bookingStatusSelector);
  const cart = useSelector(selectors.cartInfosSelector(direction));
  const childrenCount = cart?.passengersSummary.children?.count;

  useEffect(() => {
    if (bookingStatus === 'success') dispatch(actions.fetchOptions(direction));
  }, [dispatch, bookingStatus, direction]);

  return {
    options: useSelector(selectors.optionsSelector(direction, childrenCount)),
    upgradeOption: useSelector(selectors.upgradeOptionSelector(direction, childrenCount)),
    isLoading: useSelector(selectors.optionsStatusSelector(direction)) === 'loading',
    isBookingLoading: bookingStatus === 'loading',
  };
}

/** Returns the function that sends options, shows a failure, and reports whether to continue. */
export function useSendOptions() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();

  return async (submission: AfterSaleTypes.OptionsSubmission) => {
    const result = await resultOf<void>(onComplete =>
      dispatch(actions.submitOptions(submission, onComplete)),
    );
    // The traveller has given the change up without waiting.
    if (!isMounted()) return false;

    if (hasFailed(result)) modals.navigate('ErrorModal');
    return !hasFailed(result);
  };
}
