import { phone } from '#app/phone/browser/phone';
import { testToken } from './testToken';
import type { CardTokeniser } from './worldline.types';

export const Worldline: CardTokeniser = {
  async generatePaymentToken(request) {
    // Only the field names are recorded: the values are card data.
    phone.record('worldline', 'generatePaymentToken', Object.keys(request));

    const { cardTokeniser } = phone.settings;
    if (cardTokeniser === 'failing') throw new Error('The card could not be encrypted');
    return cardTokeniser === 'working' ? testToken(request) : undefined;
  },
};
