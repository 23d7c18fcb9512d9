import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { failureModalOf, isCartChanged } from '#app/components/payment/paymentResult';
import { useRequest } from '#app/components/requests/useRequest';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useModalNavigation } from '#app/design-system/navigation';

const { User } = Store;

const BOTH_DIRECTIONS = { outbound: true, inbound: true };

/** What the cart summary shows of a sale or of a change, and the way to apply vouchers to it. */
export function useCartSummary({ actions, selectors }: SaleOrAfterSale) {
  const dispatch = useDispatch();
  const request = useRequest();
  const modals = useModalNavigation();
  const { outbound, inbound, totalPrices } = useSelector(selectors.cartRecapSelector);

  useEffect(() => void dispatch(actions.fetchPaymentMethods()), [dispatch, actions]);

  /** The response may bring more than the voucher, as when another device has changed the booking. */
  async function send(change: typeof actions.addBookingVoucher, code: string) {
    if (!code) return;
    const result = await request(done => change(code, done));
    if (isCartChanged(result)) modals.navigate(...failureModalOf(result));
  }

  return {
    state: 'provisional' as const,
    outboundRecap: outbound,
    inboundRecap: inbound,
    totalPrices,
    hasDelayedSegmentLegalInfo: BOTH_DIRECTIONS,
    bookingStatus: useSelector(selectors.bookingStatusSelector),
    isUserLoggedIn: !!useSelector(User.selectors.isAuthenticatedSelector),
    isAppApplePayPaymentAccepted: useSelector(selectors.isAppApplePayPaymentAcceptedSelector),

    vouchers: useSelector(selectors.bookingVouchersSelector),
    voucherError: useSelector(selectors.bookingVouchersErrorSelector),
    isVoucherRefused: typeof useSelector(selectors.bookingErrorSelector) === 'object',
    userVouchers: useSelector(selectors.unusedUserVouchersSelector),
    userVoucherStatus: useSelector(User.selectors.userVouchersStatusSelector),
    hasLargeFamilyDiscountCard: useSelector(selectors.hasLargeFamilyDiscountCardSelector),
    hasMilitaryOrPolicePassenger: useSelector(selectors.hasMilitaryPassengerSelector),

    onAddVoucher: (code: string) => send(actions.addBookingVoucher, code),
    onDeleteVoucher: (code: string) => send(actions.deleteBookingVoucher, code),
  };
}
