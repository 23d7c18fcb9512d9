import { type APITypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/failures/requestResult';
import { useModalNavigation } from '#app/design-system/navigation';
import { useWhileInFront } from '#app/design-system/navigation/useWhileInFront';

/** Returns the function that searches the trains of a booked journey's own day and stations. */
export function useExchangeSearch() {
  const dispatch = useDispatch();
  const { navigate } = useModalNavigation();
  const whileInFront = useWhileInFront();

  return useCallback(
    (direction: APITypes.Direction) => {
      dispatch(
        Store.AfterSale.actions.fetchBookingJourneys(
          { direction },
          whileInFront(result => {
            if (hasFailed(result)) navigate('ErrorModal');
          }),
        ),
      );
    },
    [dispatch, navigate, whileInFront],
  );
}
