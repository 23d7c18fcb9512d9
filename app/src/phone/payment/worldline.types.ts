export type BrandSelection = 'Empty' | 'NOT_APPLICABLE' | 'APPLIED_DEFAULT' | 'APPLIED_HOLDER';

/** For a saved card, the security code is all that is given of the card. */
export type PaymentTokenRequest = {
  cardNumber?: string;
  CSC: string;
  /** "YYYYMM" */
  expiryDate?: string;
  paymentMeanBrand?: string;
  paymentMeanBrandSelection?: BrandSelection;
  merchantId: string;
  publicKey: string;
  redirectionUrl: string;
  redirectionVersion: string;
};

export type CardTokeniser = {
  /** A text is the token. Anything else, and any failure, means that there is none. */
  generatePaymentToken(request: PaymentTokenRequest): Promise<unknown>;
};
