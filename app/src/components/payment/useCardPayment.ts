import type { UnknownAction } from '@reduxjs/toolkit';
import { type APITypes, type CommonTypes, type PaymentTypes, Store } from '@zenta/core';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { useSend } from '#app/components/requests/useRequest';
import { useIsStaying } from '#app/components/modals/useIsStaying';
import { useIsMounted } from '#app/design-system/hooks/useIsMounted';
import { useModalNavigation, useNavigationHelpers } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';
import type { CardSubmission } from './card-form/cardValues';
import {
  CALLBACK_URLS,
  CARD_METHOD,
  onPaymentResultCallbackBuilder,
  SAVED_CARD_METHOD,
} from './paymentResult';
import { generatePaymentToken, paymentMeanBrandSelection, tokenizeCSC } from './tokenisation';

type OnResult = CommonTypes.OnComplete<APITypes.PaymentResult>;

export type CardPaymentProps = {
  bookingNumber?: string;
  isAfterSale?: boolean;
  /** The store is waiting for the response to a payment. */
  submitting?: boolean;
  paymentSubmitActions: {
    newCard(payment: PaymentTypes.CardPayment, onResult: OnResult): UnknownAction;
    savedCard(payment: PaymentTypes.SavedCardPayment, onResult: OnResult): UnknownAction;
    /** Whether the last attempt has gone through after all. */
    lookUp(onResult: OnResult): UnknownAction;
    /** How the last attempt has ended, once the traveller can no longer answer the bank. */
    check(isRefused: boolean, onResult: OnResult): UnknownAction;
    prepare(): UnknownAction;
    endPreparation(): UnknownAction;
    /** Clears the last attempt, so that the booking's hold can expire again. */
    reset(): UnknownAction;
  };
  onInitPayment(): void;
  onPaymentInitError(): void;
  onCompleted(): void;
  onPaymentPending(): void;
  /** A refusal, a card that gave no token, or a failed bank verification. */
  onError(): void;
};

export function useCardPayment(props: CardPaymentProps, cardBrands: string[]) {
  const { bookingNumber, submitting, paymentSubmitActions: actions } = props;
  const dispatch = useDispatch();
  const send = useSend();
  const isStaying = useIsStaying();
  const onResult = usePaymentResult(props);

  const forgetEarlierAttempt = useEffectEvent(() => {
    if (!submitting) dispatch(actions.reset());
  });
  useEffect(() => forgetEarlierAttempt(), []);

  async function paymentOf(init: APITypes.AppPaymentInit, submission: CardSubmission) {
    if ('savedCreditCard' in submission) {
      const card = submission.savedCreditCard;
      const paymentTokenCvc = await tokenizeCSC(init, card);
      if (paymentTokenCvc === undefined) return undefined;

      const { name: cardName = '', obfuscatedCardNumber = '' } = card;
      const payment = { cardName, obfuscatedCardNumber, paymentTokenCvc, ...CALLBACK_URLS };
      return actions.savedCard({ ...payment, paymentMethod: SAVED_CARD_METHOD }, onResult);
    }

    const card = submission.newCreditCard;
    const { name: cardName, cardBrand, shouldSaveCreditCard: storePayment } = card;
    const brandSelection = paymentMeanBrandSelection(cardBrands, cardBrand);
    const paymentToken = await generatePaymentToken(init, card, brandSelection);
    if (paymentToken === undefined) return undefined;

    const payment = { paymentToken, storePayment, cardName, cardBrand, ...CALLBACK_URLS };
    return actions.newCard({ ...payment, paymentMethod: CARD_METHOD }, onResult);
  }

  async function pay(booking: string, submission: CardSubmission) {
    const { data: init } = await send(done => Store.Payment.actions.initAppPayment(booking, done));
    const payment = init && (await paymentOf(init, submission));

    // A traveller who has gone back meanwhile may have changed the booking, and has not agreed to
    // its price.
    if (!isStaying()) return;
    if (!init) props.onPaymentInitError();
    else if (payment) dispatch(payment);
    else props.onError();
  }

  return {
    onPayingChange: (isPaying: boolean) =>
      dispatch(isPaying ? actions.prepare() : actions.endPreparation()),

    /** Resolves once the attempt has failed or has been dispatched. */
    async handleSubmit(submission: CardSubmission) {
      if (!bookingNumber || submitting) return;
      props.onInitPayment();
      await pay(bookingNumber, submission);
    },
  };
}

function usePaymentResult(props: CardPaymentProps) {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const { closeModal } = useNavigationHelpers();

  return onPaymentResultCallbackBuilder({
    navigation: useModalNavigation(),
    title: t('payment.webview3DSTitle'),
    isAfterSale: !!props.isAfterSale,
    onCompleted: props.onCompleted,
    onPending: props.onPaymentPending,
    onError: props.onError,
    isHere: useIsMounted(),
    closePage: () => closeModal('WebViewModal'),
    lookUp: onResult => dispatch(props.paymentSubmitActions.lookUp(onResult)),
    findOut: (isRefused, onResult) =>
      dispatch(props.paymentSubmitActions.check(isRefused, onResult)),
    onLeftUnpaid: () => dispatch(props.paymentSubmitActions.reset()),
  });
}
