import { Store, type UserTypes } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ImportHandler } from '../../../components/bookings/BookingImport';
import { isBookingError } from '../../../components/bookings/importRefusal';
import { useModalNavigation } from '../../../Hooks';

const { actions, selectors } = Store.User;

/** Links a booking to the account. Returns the import form what it needs for that. */
export function useBookingImport(
  onImported: (result: UserTypes.UserBookingsTypes.ImportResult) => void,
) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const errorBooking = useSelector(selectors.userBookingsErrorSelector);
  const isLoading = useSelector(selectors.userBookingsStatusSelector) === 'loading';
  const [hasAsked, setHasAsked] = useState(false);
  const [submitError, setSubmitError] = useState('');
  // The result is read from the store: an import that the other tab's replaces never calls back.
  if (hasAsked && !isLoading) setHasAsked(false);

  const handleSubmit: ImportHandler = (values, resetForm, setExpanded) => {
    dispatch(
      actions.importBooking(values, ({ data, error }) => {
        if (data) {
          resetForm();
          setExpanded(false);
          onImported(data);
        } else if (error && isBookingError(error.content.message))
          setSubmitError(error.content.message);
        else modals.navigate('ErrorModal');
      }),
    );
    setHasAsked(true);
  };

  return { handleSubmit, submitting: hasAsked, submitError, errorBooking };
}
