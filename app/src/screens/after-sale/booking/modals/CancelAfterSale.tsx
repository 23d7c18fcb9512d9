import { useNavigation } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RequestFailed } from '#app/components/failures/RequestFailed';
import { hasFailed, resultOf } from '#app/components/failures/requestResult';
import { useAfterSalesNavigation, useIsMounted, useNavigationHelpers } from '#app/Hooks';
import { CancelModal } from '#app/ScreenContents';

const { actions, selectors } = Store.AfterSale;

export function CancelAfterSale() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const afterSales = useAfterSalesNavigation();
  const { resetToAfterSales } = useNavigationHelpers();
  const isMounted = useIsMounted();
  const hasPendingChange = useSelector(selectors.bookingIsProvisionalSelector);
  const [status, setStatus] = useState<'leaving' | 'failed'>();

  async function leave() {
    setStatus('leaving');
    const result = await resultOf(onComplete => dispatch(actions.revertAfterSale(onComplete)));
    // A step whose response came first has closed this modal, and opened the next step of a change
    // that no longer exists. A screen that a link has opened meanwhile stays.
    const isOnDeadStep =
      !hasFailed(result) && navigation.getState()?.routes.at(-1)?.name === 'AfterSales';
    if (!isMounted() && !isOnDeadStep) return;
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
