import type { PaymentTokenRequest } from './worldline.types';

let issued = 0;

/** The development back end decides how a payment ends by the card's last four digits. */
export const testToken = ({ cardNumber = '0000' }: PaymentTokenRequest) =>
  `test-${cardNumber.slice(-4)}-${++issued}`;
