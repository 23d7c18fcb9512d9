import { Constants, type PaymentTypes, settings } from '@zenta/core';
import type { TotalPrices } from '#app/components/prices/priceLines';
import { useFormContext } from '#app/design-system/form/Form';
import { Row } from '#app/design-system/primitives';
import { ApplePay, ApplePayButton } from '#app/phone/payment/applePay';
import type { ApplePayModule } from '#app/phone/payment/applePayModule.types';
import type { TermsValues } from './CartOptinsFields';

export type HandleApplePayment = (
  payment: PaymentTypes.ApplePayPayment,
  complete: ApplePayModule['complete'],
  terms: TermsValues,
) => void;

export type ApplePayProps = {
  totalPrices: TotalPrices;
  isAppApplePayPaymentAccepted?: boolean;
  handleApplePayment?: HandleApplePayment;
  onApplePaySheet?(isOpen: boolean): void;
};

/** `disabled` while the booking is loading, since its total may be about to change. */
export function ApplePayPaymentButton(props: ApplePayProps & { disabled: boolean }) {
  const { totalPrices, handleApplePayment } = props;
  const form = useFormContext<TermsValues>();
  if (!props.isAppApplePayPaymentAccepted || !ApplePay.canMakePayments || !handleApplePayment)
    return null;

  const pay = async () => {
    if (props.disabled || !(await form.revealErrors())) return;

    props.onApplePaySheet?.(true);
    ApplePay.onceClosed(() => props.onApplePaySheet?.(false));
    const { paymentResponse, complete } = await ApplePay.show({
      merchantIdentifier: settings.APPLE_PAY_MERCHANT_ID,
      supportedNetworks: [...Constants.PAYMENT.APPLE_PAY_NETWORKS],
      label: 'ZENTA',
      countryCode: 'FR',
      currencyCode: 'EUR',
      total: totalPrices.total?.toFixed(2) ?? '0',
    });
    const payment = {
      applePayKey: paymentResponse.ephemeralPublicKey,
      cardBrand: paymentResponse.paymentNetwork,
      tokenReferenceId: paymentResponse.tokenID,
    };
    handleApplePayment(payment, complete, form.getState().values);
  };

  return (
    <Row centeredContent marginBottom="xs">
      <ApplePayButton style={[SIZE, props.disabled && FADED]} onPress={pay} />
    </Row>
  );
}

const SIZE = { width: 210, height: 44 };
const FADED = { opacity: 0.4 };
