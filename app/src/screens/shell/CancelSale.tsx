import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigationHelpers } from '#app/Hooks';
import { CancelModal } from '#app/ScreenContents';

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
