import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RequestFailed } from '#app/components/failures/RequestFailed';
import { hasFailed, resultOf } from '#app/components/failures/requestResult';
import { useAfterSalesNavigation, useNavigationHelpers, useUntilInFront } from '#app/Hooks';
import { CancelModal } from '#app/ScreenContents';

const { actions, selectors } = Store.AfterSale;

export function CancelAfterSale() {
  const dispatch = useDispatch();
  const afterSales = useAfterSalesNavigation();
  const { resetToAfterSales } = useNavigationHelpers();
  const untilInFront = useUntilInFront();
  const hasPendingChange = useSelector(selectors.bookingIsProvisionalSelector);
  const [status, setStatus] = useState<'leaving' | 'failed'>();

  async function leave() {
    setStatus('leaving');
    const result = await resultOf(onComplete => dispatch(actions.revertAfterSale(onComplete)));
    // A link may have opened another screen meanwhile.
    await untilInFront();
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
