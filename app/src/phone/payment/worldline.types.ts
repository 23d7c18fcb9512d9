export type BrandSelection = 'Empty' | 'NOT_APPLICABLE' | 'APPLIED_DEFAULT' | 'APPLIED_HOLDER';

/** For a saved card, only the security code is passed. */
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
  /** A string result is the token. Any other result or a failure means that there is none. */
  generatePaymentToken(request: PaymentTokenRequest): Promise<unknown>;
};
