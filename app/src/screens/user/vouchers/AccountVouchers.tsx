import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '../../../components/failures/NetworkProblem';
import { useEffectOnChange } from '../../../design-system/hooks/useEffectOnChange';
import { useModalNavigation } from '../../../Hooks';
import { VouchersAccount } from '../../../ScreenContents';
import { useAccountReload } from '../useAccountReload';

const { AfterSale, User } = Store;

export function AccountVouchers() {
  const dispatch = useDispatch();
  const vouchers = useSelector(User.selectors.userVouchersSelector);
  const vouchersStatus = useSelector(User.selectors.userVouchersStatusSelector);
  const accountStatus = useSelector(User.selectors.userStatusSelector);
  const { runningCode, recredit } = useRecredit();
  useAccountReload();

  // The empty list would say that the customer has none.
  if (vouchersStatus === 'error' && vouchers.length === 0)
    return <NetworkProblem onRefresh={() => dispatch(User.actions.fetchVouchers())} />;

  return (
    <VouchersAccount
      vouchers={vouchers}
      isLoading={vouchersStatus === 'loading' || accountStatus === 'loading'}
      disabled={runningCode !== undefined}
      loadingCode={runningCode}
      handleRecredit={recredit}
    />
  );
}

/** Pays a voucher back to the customer's bank account, and tells how that ended. */
function useRecredit() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const status = useSelector(AfterSale.selectors.refundVoucherStatusSelector);
  const result = useSelector(AfterSale.selectors.refundVoucherDataSelector);
  const [code, setCode] = useState('');

  useEffectOnChange(status, () => {
    // What the store holds at the opening is the end of another screen's request.
    if (!code) return;
    if (status === 'error') modals.navigate('ErrorModal');
    if (status !== 'success') return;

    dispatch(User.actions.fetchVouchers());
    modals.navigate('RecreditModal', {
      title: result.titreModal ?? '',
      content: result.contenuModal ?? '',
      iconName: result.iconNameModal,
    });
  });

  const recredit = (voucherCode: string, bookingNumber?: string) => {
    // The request would go out under whichever booking was opened last.
    if (!bookingNumber) return modals.navigate('ErrorModal');
    setCode(voucherCode);
    dispatch(AfterSale.actions.refundVoucher(voucherCode, bookingNumber));
  };

  return { runningCode: status === 'loading' ? code : undefined, recredit };
}
