import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { RequestFailed } from '#app/components/failures/RequestFailed';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { useAfterSalesNavigation, useNavigationHelpers } from '#app/Hooks';
import { CancelModal } from '#app/ScreenContents';

const { actions, selectors } = Store.AfterSale;

export function CancelAfterSale() {
  const request = useRequest();
  const afterSales = useAfterSalesNavigation();
  const { resetToAfterSales } = useNavigationHelpers();
  const store = useStore<CommonTypes.RootState>();
  const [status, setStatus] = useState<'leaving' | APITypes.Cause>();

  async function leave() {
    setStatus('leaving');
    const result = await request(done => actions.revertAfterSale(done));
    // With nothing left to discard, a bad connection must not keep the traveller from the tickets.
    const hasPendingChange = selectors.bookingIsProvisionalSelector(store.getState());
    if (hasFailed(result) && hasPendingChange) return setStatus(causeOf(result));

    resetToAfterSales();
    afterSales.navigate('Booking');
  }

  return (
    <CancelModal isLeaving={status === 'leaving'} onCancel={leave}>
      {status && status !== 'leaving' ? <RequestFailed cause={status} /> : null}
    </CancelModal>
  );
}
