import type { CartDetailsTypes } from '@zenta/core';
import { useRef, useState } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { AfterSaleCancelLink } from '#app/components/after-sale/AfterSaleCancelLink';
import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { CartHandler } from '#app/components/cart/CartHandler';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { Box, Icon, RoundedBox, Row, Text } from '#app/design-system/primitives';
import { NO_BOUNCE, ScrollView } from '#app/design-system/scrolling/ScrollView';
import { SheetPage } from '#app/design-system/sheet/SheetPage';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { ApplePay } from '#app/phone/payment/applePay';
import { AcceptedPaymentLogos } from './AcceptedPaymentLogos';
import { CreditCardForm } from './card-form/CreditCardForm';
import { newCardChoice, type SavedCard, savedCardChoices } from './cardChoices';
import { useCardBrands } from './useCardBrands';
import { type CardPaymentProps, useCardPayment } from './useCardPayment';
import { useStayWhilePaying } from './useStayWhilePaying';

export { onPaymentResultCallbackBuilder } from './paymentResult';

type Props = CardPaymentProps & {
  cartRecap: Pick<CartDetailsTypes.CartRecap, 'outbound' | 'inbound' | 'totalPrices'>;
  hasError?: boolean;
  userFavouriteCards: SavedCard[];
  isUserLoggedIn?: boolean;
  bookingExpiry?: string | null;
  isAppApplePayPaymentAccepted?: boolean;
};

export function Payment(props: Props) {
  const { cartRecap, isAfterSale } = props;
  const scrollViewRef = useRef<NativeScrollView>(null);
  const choices = useCardChoices(props);
  const brands = useCardBrands(props.bookingNumber, props.onError);
  const payment = useCardPayment(props, brands.cardBrands);
  const isPaymentSent = useStayWhilePaying();
  useWhiteNavigationBarColor();

  return (
    <SheetPage
      sheet={
        <CartHandler
          scrollViewRef={scrollViewRef}
          outbound={cartRecap.outbound}
          inbound={cartRecap.inbound}
          isAfterSale={isAfterSale}
          totalOverride={cartRecap.totalPrices.total}
          vouchers={cartRecap.totalPrices.totalVouchers}
          noLeftToPay
        />
      }
    >
      {isAfterSale ? (
        <AfterSaleCountdown marginTop="xs" expiryTimestamp={props.bookingExpiry} />
      ) : null}
      <ScrollView ref={scrollViewRef} {...NO_BOUNCE}>
        <Box paddingHorizontal="xs" paddingVertical="s">
          <Heading hasApplePay={!!props.isAppApplePayPaymentAccepted && ApplePay.canMakePayments} />
          <RoundedBox marginTop="xs">
            <CreditCardForm
              {...choices}
              {...brands}
              {...payment}
              hasGeneralError={props.hasError}
              submitting={props.submitting || isPaymentSent}
              isUserLoggedIn={props.isUserLoggedIn}
              bookingExpiry={props.bookingExpiry}
            />
          </RoundedBox>
          {isAfterSale ? <AfterSaleCancelLink /> : null}
        </Box>
      </ScrollView>
    </SheetPage>
  );
}

/** A card that is saved or deleted later does not change a choice that was made. */
function useCardChoices({ userFavouriteCards, isUserLoggedIn }: Props) {
  const newCard = newCardChoice(useIntl().t('user.payment.newCard'));
  const savedCards = savedCardChoices(userFavouriteCards);
  const [selected, handleSelectCreditCard] = useState(savedCards[0] ?? newCard);

  return {
    creditCards: [...savedCards, newCard],
    // The session may end while the page is open.
    selectedCreditCard: isUserLoggedIn ? selected : newCard,
    handleSelectCreditCard,
    userHasSavedCards: savedCards.length > 0,
  };
}

function Heading({ hasApplePay }: { hasApplePay: boolean }) {
  const { t } = useIntl();
  const { grey, primary, secondary } = useTheme().colors;

  return (
    <>
      <Row centeredContent marginBottom="xxs">
        <Icon name="secure48" size={48} color={primary.main} fill={secondary.main} />
      </Row>
      <SectionHeader
        title={t('payment.title')}
        subtitle={t('common.acceptedPaymentMethods')}
        containerStyle={ABOVE_LOGOS}
      />
      <AcceptedPaymentLogos applePaySupported={hasApplePay} />
      <Box marginTop="xxs">
        <Text centered size="s" color={grey.darker}>
          {t('common.unauthorizedCards')}
        </Text>
      </Box>
    </>
  );
}

const ABOVE_LOGOS = { marginBottom: 8 };
