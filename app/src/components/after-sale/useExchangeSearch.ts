import { type APITypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/failures/requestResult';
import { useModalNavigation } from '#app/design-system/navigation';

/** Returns the function that searches the trains of a booked journey's own day and stations. */
export function useExchangeSearch() {
  const dispatch = useDispatch();
  const { navigate } = useModalNavigation();

  return useCallback(
    (direction: APITypes.Direction) => {
      dispatch(
        Store.AfterSale.actions.fetchBookingJourneys({ direction }, result => {
          if (hasFailed(result)) navigate('ErrorModal');
        }),
      );
    },
    [dispatch, navigate],
  );
}
