import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { ApplePay, ApplePayButton } from '#app/phone/payment/applePay';
import { phone } from '#app/phone/testing';
import { acceptTermsAnd, pressById, startChange } from '#app/screens/after-sale/testing/change';
import { startAt } from '#app/screens/sale/checkout/testing/checkout';
import { payWith } from './cardForm';
import { pass, press } from './startApp';

let device: { restore(): void };

beforeEach(() => {
  device = jest.replaceProperty(ApplePay, 'canMakePayments', true);
});
afterEach(() => device.restore());

/** Each starts the app on a cart with something to pay. */
export const CARTS = {
  sale: () => startAt('CartSummary'),
  async change() {
    const started = await startChange('ONEWAY', { requiresAddingPassengers: true });
    await pressById('petsPlusButton');
    await press('Confirm my basket');
    return { ...started, bookingNumber: 'ONEWAY' };
  },
};

export type CartKind = keyof typeof CARTS;

export interface Means {
  /** Of the request that takes the money. */
  path: string;
  pay(kind: CartKind): Promise<void>;
}

/** The ways to go on from a cart. */
export const MEANS: Record<string, Means> = {
  'a card': {
    path: '*/makePayment',
    async pay() {
      await acceptTermsAnd('Pay by card');
      await payWith();
    },
  },
  'Apple Pay': {
    path: '*/makeApplePayment',
    async pay() {
      fireEvent.press(screen.getByRole('checkbox', { name: /^I have read/ }));
      await pass(0);
      // The button is a native view, which only iOS has.
      fireEvent.press(screen.UNSAFE_getByType(ApplePayButton));
      await pass();
      const response = { ephemeralPublicKey: 'key', paymentNetwork: 'VISA', tokenID: 'test-1' };
      act(() => phone.fire('applePayAccept', response));
      await pass();
    },
  },
  'a voucher': {
    path: '*/confirm',
    async pay(kind: CartKind) {
      const { addBookingVoucher } = (kind === 'sale' ? Store.Sale : Store.AfterSale).actions;
      act(() => void app.dispatch(addBookingVoucher('AVOIR500')));
      await pass();
      await acceptTermsAnd('Continue');
    },
  },
};
