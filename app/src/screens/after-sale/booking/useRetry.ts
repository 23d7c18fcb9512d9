import { useIsFocused } from '@react-navigation/native';
import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useInterval } from '#app/Hooks';
import type { AfterSalesScreenProps } from '#app/routes';

const { actions, selectors } = Store.AfterSale;
const { oldBookingsSelector, upcomingBookingsSelector } = Store.SavedBookings.selectors;

const savedEmailOf = (state: CommonTypes.RootState, bookingNumber: string) =>
  [...upcomingBookingsSelector(state), ...oldBookingsSelector(state)].find(
    ({ bookingReference }) => bookingReference === bookingNumber,
  )?.email;

/** Opens the page's booking again, from the step that failed. */
export function useRetry(
  { navigation, route: { params } }: AfterSalesScreenProps<'Booking'>,
  bookingNumber: string,
) {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();

  return () => {
    const state = store.getState();
    // New parameters make the page follow its link again.
    if (params?.encryptedData && !bookingNumber) return navigation.setParams({ ...params });

    const email = savedEmailOf(state, bookingNumber);
    if (email && !selectors.tokenSelector(state))
      dispatch(actions.loginByBookingNumberAndEmail({ bookingNumber, email }));
    else dispatch(actions.fetchBooking(bookingNumber));
  };
}

const RETRY_MS = 10_000;

const isLoadingSelector = (state: CommonTypes.RootState) =>
  selectors.authStatusSelector(state) === 'loading' ||
  selectors.bookingStatusSelector(state) === 'loading';

/**
 * A copy that stands in for the booking is replaced as soon as the network or the service is back. A
 * refusal would only come again, and a new request would cancel the one on its way.
 */
export function useReloadOfCopy(retry: () => void, cause: APITypes.Cause) {
  const isCopyShown = useSelector(Store.SavedBookings.selectors.isCopyShownSelector);
  const isLoading = useSelector(isLoadingSelector);
  const isFocused = useIsFocused();
  const isDue = isCopyShown && cause !== 'rules' && !isLoading && isFocused;
  useInterval(retry, isDue ? RETRY_MS : undefined);
}
