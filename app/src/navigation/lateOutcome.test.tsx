import { act } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { acceptTermsAnd, pressById, startChange } from '#app/screens/after-sale/testing/change';
import { startAt } from '#app/screens/sale/checkout/testing/checkout';
import { pass, press } from '#app/testing/startApp';

const CARTS = {
  sale: () => startAt('CartSummary'),
  async change() {
    const started = await startChange('ONEWAY', { requiresAddingPassengers: true });
    await pressById('petsPlusButton');
    await press('Confirm my basket');
    return started;
  },
};

describe.each(['sale', 'change'] as const)('a %s', kind => {
  const isSale = kind === 'sale';

  it('with nothing to pay is confirmed, however long that takes', async () => {
    const { standIn, dispatch, currentRoute } = await CARTS[kind]();
    const { addBookingVoucher } = (isSale ? Store.Sale : Store.AfterSale).actions;
    act(() => void dispatch(addBookingVoucher('AVOIR500')));
    await pass();
    standIn.expire('public');
    for (const path of ['*/Token/login', '*/confirm', '*/bookingWithoutRevert'])
      standIn.play({ match: { path }, play: 'delay', ms: 29_000 });
    standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });

    await acceptTermsAnd('Continue');
    await pass(120_000);

    expect(currentRoute()?.name).toBe('BookingConfirmation');
  });
});
