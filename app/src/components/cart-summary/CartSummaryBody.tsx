import type { CartDetailsTypes } from '@zenta/core';
import { useMemo, useRef, useState } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { AfterSaleCancelLink } from '#app/components/after-sale/AfterSaleCancelLink';
import { LegalNotice } from '#app/components/legal/LegalNotice';
import { BookingPrices } from '#app/components/prices/BookingPrices';
import type { PricedBooking } from '#app/components/prices/priceLines';
import { AccessibilityWrapper } from '#app/design-system/accessibility/AccessibilityWrapper';
import type { FormConfig } from '#app/design-system/form/createForm';
import { Box } from '#app/design-system/primitives';
import type { ApplePayProps } from './ApplePayPaymentButton';
import { CartForm } from './CartForm';
import type { TermsValues } from './CartOptinsFields';
import { DirectionBlock, type DirectionsProps } from './DirectionBlock';
import { VouchersSection, type VouchersSectionProps } from './VouchersSection';

export type CartSummaryBodyProps = Omit<PricedBooking, 'hasDiscountCard'> &
  DirectionsProps &
  VouchersSectionProps &
  ApplePayProps & {
    outboundRecap?: CartDetailsTypes.CartInfos;
    inboundRecap?: CartDetailsTypes.CartInfos;
    hidePrices?: boolean;
    /** Without it the booking is only shown: no terms, no way to pay, no legal notice. */
    formProps?: FormConfig<TermsValues>;
    isUserLoggedIn?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
  };

export function CartSummaryBody(props: CartSummaryBodyProps) {
  const { outboundRecap, inboundRecap, formProps } = props;
  const isAfterSale = props.scope === 'after-sale';
  const isBusy = !!props.isSubmittingBooking || props.bookingStatus === 'loading';

  return (
    <Box paddingHorizontal="xs" paddingVertical="s" style={props.containerStyle}>
      {outboundRecap ? (
        <DirectionBlock {...props} way="outbound" recap={outboundRecap} isAfterSale={isAfterSale} />
      ) : null}
      {inboundRecap ? (
        <DirectionBlock {...props} way="inbound" recap={inboundRecap} isAfterSale={isAfterSale} />
      ) : null}
      <VouchersSection {...props} />
      {props.hidePrices ? null : (
        <BookingPrices {...props} hasDiscountCard={props.hasLargeFamilyDiscountCard} />
      )}
      {formProps ? <CartForm {...props} formProps={formProps} isBusy={isBusy} /> : null}
      {isAfterSale && props.state !== 'initial' ? <AfterSaleCancelLink /> : null}
      {formProps ? (
        <OrderedLegalNotice userPreferencesIsKnown={!isAfterSale && !!props.isUserLoggedIn} />
      ) : null}
    </Box>
  );
}

/** A screen reader goes from the notice's heading into its text, once that is open. */
function OrderedLegalNotice({ userPreferencesIsKnown }: { userPreferencesIsKnown: boolean }) {
  const touchableRef = useRef<View>(null);
  const openedContentRef = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const orderedRefs = useMemo(
    () => (isOpen ? [touchableRef, openedContentRef] : [touchableRef]),
    [isOpen],
  );

  return (
    <Box marginTop="s">
      <AccessibilityWrapper orderedRefs={orderedRefs}>
        <LegalNotice
          userPreferencesIsKnown={userPreferencesIsKnown}
          touchableRef={touchableRef}
          openedContentRef={openedContentRef}
          onChange={setOpen}
        />
      </AccessibilityWrapper>
    </Box>
  );
}
