import { type APITypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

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
