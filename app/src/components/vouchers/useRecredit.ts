import { type CommonTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useCause } from '#app/components/failures/useCause';
import { useRequestEnd } from '#app/design-system/hooks/useRequestEnd';
import { useModalNavigation } from '#app/design-system/navigation';
import { useUntilInFront } from '#app/design-system/navigation/useWhileInFront';

const { actions, selectors } = Store.AfterSale;

const refundFailureSelector = (state: CommonTypes.RootState) =>
  selectors.refundVoucherErrorSelector(state)?.message;

/** Pays a voucher back to the traveller's bank card, and shows the result. */
export function useRecredit(reloadList: () => void) {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();
  const status = useSelector(selectors.refundVoucherStatusSelector);
  const result = useSelector(selectors.refundVoucherDataSelector);
  const cause = useCause(refundFailureSelector);
  const [code, setCode] = useState('');

  useRequestEnd(status, async () => {
    // The account's list may be mounted below that of a booking. Only the list that asked reacts.
    if (!code) return;
    setCode('');
    // Also after a failure: the voucher's status may have changed although the response was lost.
    reloadList();
    await untilInFront();
    if (status === 'error') modals.navigate('ErrorModal', { cause });
    if (status !== 'success') return;

    modals.navigate('RecreditModal', {
      title: result.titreModal ?? '',
      content: result.contenuModal ?? '',
      iconName: result.iconNameModal,
    });
  });

  /** Without a booking number, it is a voucher of the booking that is open. */
  const recredit = (voucherCode: string, bookingNumber?: string) => {
    // A second press can come before the cards are disabled.
    if (selectors.refundVoucherStatusSelector(store.getState()) === 'loading') return;

    setCode(voucherCode);
    dispatch(actions.refundVoucher(voucherCode, bookingNumber));
  };

  return { runningCode: status === 'loading' ? code : undefined, recredit };
}
