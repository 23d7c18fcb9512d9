import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasFailed } from '../../../../components/failures/requestResult';
import { useAfterSalesNavigation, useNavigationHelpers } from '../../../../Hooks';
import { CancelModal } from '../../../../ScreenContents';
import { RequestFailed } from './modalParts';

const { actions, selectors } = Store.AfterSale;

export function CancelAfterSale() {
  const dispatch = useDispatch();
  const afterSales = useAfterSalesNavigation();
  const { resetToAfterSales } = useNavigationHelpers();
  const hasPendingChange = useSelector(selectors.bookingIsProvisionalSelector);
  const [isRefused, setRefused] = useState(false);

  const leave = () => {
    setRefused(false);
    dispatch(
      actions.revertAfterSale(result => {
        // With nothing to discard, a missing network must not keep the traveller from the tickets.
        if (hasFailed(result) && hasPendingChange) return setRefused(true);

        resetToAfterSales();
        afterSales.navigate('Booking');
      }),
    );
  };

  return <CancelModal onCancel={leave}>{isRefused ? <RequestFailed /> : null}</CancelModal>;
}
