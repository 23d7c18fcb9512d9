import { type APITypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { OfferedOption } from '#app/components/options/optionsForm';

const { actions, selectors } = Store.AfterSale;

const NO_OFFER: OfferedOption[] = [];

/** The options on sale for a journey. They are loaded again after each change to the booking. */
export function useOffer(direction: APITypes.Direction) {
  const dispatch = useDispatch();
  const bookingStatus = useSelector(selectors.bookingStatusSelector);
  const cart = useSelector(selectors.cartInfosSelector(direction));
  const childrenCount = cart?.passengersSummary.children?.count;

  const status = useSelector(selectors.optionsStatusSelector(direction));
  const options = useSelector(selectors.optionsSelector(direction, childrenCount));
  const upgradeOption = useSelector(selectors.upgradeOptionSelector(direction, childrenCount));

  useEffect(() => {
    if (bookingStatus === 'success') dispatch(actions.fetchOptions(direction));
  }, [dispatch, bookingStatus, direction]);

  const hasFailed = status === 'error';

  return {
    // After a failure the store still has the offer for the train chosen before.
    options: hasFailed ? NO_OFFER : options,
    upgradeOption: hasFailed ? undefined : upgradeOption,
    isLoading: status === 'loading',
    reloadOffer: hasFailed ? () => dispatch(actions.fetchOptions(direction)) : undefined,
    isBookingLoading: bookingStatus === 'loading',
  };
}
