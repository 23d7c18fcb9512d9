import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CancelModal } from '#app/components/modals/CancelModal';
import { useNavigationHelpers } from '#app/Hooks';

const { actions, selectors } = Store.Sale;

export function CancelSale() {
  const dispatch = useDispatch();
  const { resetToSales } = useNavigationHelpers();
  const isReset = useSelector(selectors.bookingIsResetSelector);

  useEffect(() => {
    if (isReset) resetToSales();
  }, [isReset, resetToSales]);

  return <CancelModal onCancel={() => dispatch(actions.cancelSale())} />;
}
