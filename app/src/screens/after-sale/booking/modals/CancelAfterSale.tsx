import { Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { RequestFailed } from '#app/components/failures/RequestFailed';
import { hasFailed } from '#app/components/failures/requestResult';
import { useRequest } from '#app/components/failures/useRequest';
import { useAfterSalesNavigation, useNavigationHelpers } from '#app/Hooks';
import { CancelModal } from '#app/ScreenContents';

const { actions, selectors } = Store.AfterSale;

export function CancelAfterSale() {
  const request = useRequest();
  const afterSales = useAfterSalesNavigation();
  const { resetToAfterSales } = useNavigationHelpers();
  const hasPendingChange = useSelector(selectors.bookingIsProvisionalSelector);
  const [status, setStatus] = useState<'leaving' | 'failed'>();

  async function leave() {
    setStatus('leaving');
    const result = await request(done => actions.revertAfterSale(done));
    // With nothing to discard, a missing network must not keep the traveller from the tickets.
    if (hasFailed(result) && hasPendingChange) return setStatus('failed');

    resetToAfterSales();
    afterSales.navigate('Booking');
  }

  return (
    <CancelModal isLeaving={status === 'leaving'} onCancel={leave}>
      {status === 'failed' ? <RequestFailed /> : null}
    </CancelModal>
  );
}
