import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useCause } from '#app/components/failures/useCause';
import { useRecredit } from '#app/components/vouchers/useRecredit';
import { useModalNavigation } from '#app/Hooks';
import { VouchersAccount } from '#app/ScreenContents';
import { useAccountReload } from '../useAccountReload';

const { User } = Store;

export function AccountVouchers() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const vouchers = useSelector(User.selectors.userVouchersSelector);
  const vouchersStatus = useSelector(User.selectors.userVouchersStatusSelector);
  const cause = useCause(User.selectors.userVouchersErrorSelector);
  const accountStatus = useSelector(User.selectors.userStatusSelector);
  const reload = () => dispatch(User.actions.fetchVouchers());
  const { runningCode, recredit } = useRecredit(reload);
  useAccountReload();

  const handleRecredit = (code: string, bookingNumber?: string) => {
    // Without a number, the request would be sent for whichever booking was opened last.
    if (bookingNumber) recredit(code, bookingNumber);
    else modals.navigate('ErrorModal', { cause: 'rules' });
  };

  // The empty list would say that the customer has none.
  if (vouchersStatus === 'error' && vouchers.length === 0)
    return <NetworkProblem cause={cause} onRefresh={reload} />;

  return (
    <VouchersAccount
      vouchers={vouchers}
      isLoading={vouchersStatus === 'loading' || accountStatus === 'loading'}
      disabled={runningCode !== undefined}
      loadingCode={runningCode}
      handleRecredit={handleRecredit}
    />
  );
}
