import { fireEvent, screen } from '@testing-library/react-native';
import { pass, press } from './startApp';

export const GOOD_CARD = '4999990000001112';

/** The form looks up the brands of a card number a moment after it was typed. */
export const LOOKUP_MS = 2500;

export const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(field), text);

export function typeCard(cardNumber: string) {
  type('cardNumber', cardNumber);
  type('expirationDate', '0731');
  type('cryptogram', '737');
}

export async function payWith(cardNumber = GOOD_CARD) {
  typeCard(cardNumber);
  await pass(LOOKUP_MS);
  await press('Pay');
}
