import { type CommonTypes, Store, type UserTypes } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ImportHandler } from '#app/components/bookings/BookingImport';
import { isBookingError } from '#app/components/bookings/importRefusal';
import { causeOf } from '#app/components/requests/requestResult';
import { useModalNavigation, useWhileInFront } from '#app/Hooks';

const { actions, selectors } = Store.User;

/** Links a booking to the account. Returns the import form's props. */
export function useBookingImport(
  onImported: (result: UserTypes.UserBookingsTypes.ImportResult) => void,
) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const whileInFront = useWhileInFront();
  const errorBooking = useSelector(selectors.userBookingsErrorSelector);
  const isLoading = useSelector(selectors.userBookingsStatusSelector) === 'loading';
  const [isImporting, setIsImporting] = useState(false);
  const [submitError, setSubmitError] = useState('');
  // Follows the store: an import that is replaced by one from the other tab never calls back.
  if (isImporting && !isLoading) setIsImporting(false);

  const showImported = whileInFront(onImported);
  const showFailure = whileInFront((result: CommonTypes.CompletionResult) =>
    modals.navigate('ErrorModal', { cause: causeOf(result) }),
  );

  const handleSubmit: ImportHandler = (values, resetForm, setExpanded) => {
    dispatch(
      actions.importBooking(values, result => {
        const { data, error } = result;
        if (data) {
          resetForm();
          setExpanded(false);
          showImported(data);
        } else if (error && isBookingError(error.content.message))
          setSubmitError(error.content.message);
        else showFailure(result);
      }),
    );
    setIsImporting(true);
  };

  return { handleSubmit, submitting: isImporting, submitError, errorBooking };
}
