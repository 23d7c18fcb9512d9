import type { APITypes } from '@zenta/core';
import { unlessSilent } from '#app/components/requests/requestResult';
import { Worldline } from '#app/phone/payment/worldline';
import type { BrandSelection, PaymentTokenRequest } from '#app/phone/payment/worldline.types';

type Init = APITypes.AppPaymentInit;

export type NewCard = {
  name: string;
  cardNumber: string;
  /** "MM/YY" */
  expirationDate: string;
  cryptogram: string;
  cardBrand: string;
  shouldSaveCreditCard: boolean;
};

/** Banks must be told whether the holder chose the brand of a card that has several. */
export function paymentMeanBrandSelection(offered: string[], chosen?: string): BrandSelection {
  if (!chosen) return 'Empty';
  if (offered.length === 1) return 'NOT_APPLICABLE';
  return chosen === offered[0] ? 'APPLIED_DEFAULT' : 'APPLIED_HOLDER';
}

export function generatePaymentToken(init: Init, card: NewCard, brandSelection: BrandSelection) {
  const [month, year] = card.expirationDate.split('/');

  return tokenOf({
    cardNumber: card.cardNumber,
    CSC: card.cryptogram,
    expiryDate: `20${year}${month}`,
    paymentMeanBrand: card.cardBrand,
    paymentMeanBrandSelection: brandSelection,
    ...merchantOf(init),
  });
}

/** For a saved card, of which the provider knows all but the security code. */
export const tokenizeCSC = (init: Init, { cryptogram }: { cryptogram: string }) =>
  tokenOf({ CSC: cryptogram, ...merchantOf(init) });

const merchantOf = (init: Init) => ({
  merchantId: init.merchantId,
  publicKey: init.publicKeyValue,
  redirectionUrl: init.serviceUrl,
  redirectionVersion: init.serviceVersion,
});

async function tokenOf(request: PaymentTokenRequest) {
  try {
    const token = await unlessSilent(Worldline.generatePaymentToken(request));
    if (typeof token === 'string') return token;
    console.warn('payment token generation failed');
  } catch {
    // Not the error itself: its message may quote the card.
    console.warn('The card tokeniser failed');
  }
  return undefined;
}
