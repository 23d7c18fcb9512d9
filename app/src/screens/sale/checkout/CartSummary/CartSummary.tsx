import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useEcommerceTracker, useModalNavigation } from '../../../../Hooks';
import type { SalesScreenProps } from '../../../../routes';
import * as ScreenContents from '../../../../ScreenContents';
import { useCheckout } from './useCheckout';
import { useLuggageSuggestion } from './useLuggageSuggestion';

const { User } = Store;
const { actions, selectors } = Store.Sale;

const BOTH_DIRECTIONS = { outbound: true, inbound: true };

export function CartSummary({ route: { params } }: SalesScreenProps<'CartSummary'>) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();
  const { direction, outbound, inbound, totalPrices } = useSelector(selectors.cartRecapSelector);
  const isUserLoggedIn = !!useSelector(User.selectors.isAuthenticatedSelector);
  const vouchers = useVouchers(isUserLoggedIn);
  const checkout = useCheckout(isUserLoggedIn, params?.funnelType);
  useLuggageSuggestion();

  useEffect(() => {
    dispatch(actions.fetchPaymentMethods());
    track('saleCartSummary', 'view');
  }, [dispatch, track]);

  return (
    <ScreenContents.CartSummary
      scope="sale"
      state="provisional"
      direction={direction}
      outboundRecap={outbound}
      inboundRecap={inbound}
      totalPrices={totalPrices}
      bookingStatus={useSelector(selectors.bookingStatusSelector)}
      isUserLoggedIn={isUserLoggedIn}
      hasDelayedSegmentLegalInfo={BOTH_DIRECTIONS}
      onAddLuggage={trackingSubKey => modals.navigate('AddAdditionalOptions', { trackingSubKey })}
      {...vouchers}
      {...checkout}
    />
  );
}

function useVouchers(isUserLoggedIn: boolean) {
  const dispatch = useDispatch();

  useEffect(() => {
    if (isUserLoggedIn) dispatch(User.actions.fetchVouchers());
  }, [dispatch, isUserLoggedIn]);

  return {
    vouchers: useSelector(selectors.bookingVouchersSelector),
    voucherError: useSelector(selectors.bookingVouchersErrorSelector),
    userVouchers: useSelector(selectors.unusedUserVouchersSelector),
    userVoucherStatus: useSelector(User.selectors.userVouchersStatusSelector),
    hasLargeFamilyDiscountCard: useSelector(selectors.hasLargeFamilyDiscountCardSelector),
    hasMilitaryOrPolicePassenger: useSelector(selectors.hasMilitaryPassengerSelector),

    // A pasted code often comes with a blank.
    onAddVoucher: (code: string) => code && dispatch(actions.addBookingVoucher(code.trim())),
    onDeleteVoucher: (code: string) => code && dispatch(actions.deleteBookingVoucher(code)),
  };
}
