import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ImportHandler } from '#app/components/bookings/BookingImport';
import { isResaleConfirmationFailure } from '#app/components/bookings/useVedereviroErrorHandler';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useModalNavigation, useWhileInFront } from '#app/Hooks';

const { actions, selectors } = Store.AfterSale;

const refusalSelector = (state: CommonTypes.RootState) =>
  selectors.authStatusSelector(state) === 'error'
    ? selectors.frontMessageErrorSelector(state)
    : undefined;

const isImportingSelector = (state: CommonTypes.RootState) =>
  selectors.authStatusSelector(state) === 'loading' ||
  selectors.bookingStatusSelector(state) === 'loading';

/** Why the back end refused the last login to a booking, in its own words. */
export const useErrorHandler = () => useSelector(refusalSelector);

export const useIsImporting = () => useSelector(isImportingSelector);

/** Logs in to a booking and loads it, which stores it on the device. */
export function useSubmitHandler(
  onAdded: (booking: APITypes.BookingRecord) => void,
): ImportHandler {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();
  const whileInFront = useWhileInFront();

  return ({ booking: bookingNumber, email }, resetForm, setExpanded) => {
    const showFailure = whileInFront((result: CommonTypes.CompletionResult) =>
      isResaleConfirmationFailure(result)
        ? modals.navigate('BuyerPaymentErrorModal', { onClose: () => setExpanded(true) })
        : modals.navigate('ErrorModal', { cause: causeOf(result) }),
    );

    const load = actions.fetchBooking(bookingNumber, result => {
      if (!result.data) return showFailure(result);

      resetForm();
      setExpanded(false);
      onAdded(result.data);
    });

    dispatch(
      actions.loginByBookingNumberAndEmail({ bookingNumber, email }, login => {
        if (!hasFailed(login)) dispatch(load);
        // The form shows a refusal. A failure without a message would look like a dead button.
        else if (login.error && !refusalSelector(store.getState())) showFailure(login);
      }),
    );
  };
}
