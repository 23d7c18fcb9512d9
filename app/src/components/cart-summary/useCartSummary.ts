import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';

const { User } = Store;

const BOTH_DIRECTIONS = { outbound: true, inbound: true };

/** What the cart summary shows of a sale or of a change, and the way to apply vouchers to it. */
export function useCartSummary({ actions, selectors }: SaleOrAfterSale) {
  const dispatch = useDispatch();
  const { outbound, inbound, totalPrices } = useSelector(selectors.cartRecapSelector);

  useEffect(() => void dispatch(actions.fetchPaymentMethods()), [dispatch, actions]);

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

    onAddVoucher: (code: string) => code && dispatch(actions.addBookingVoucher(code)),
    onDeleteVoucher: (code: string) => code && dispatch(actions.deleteBookingVoucher(code)),
  };
}
