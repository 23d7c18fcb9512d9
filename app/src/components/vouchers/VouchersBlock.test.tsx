import { waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { draw } from '#app/design-system/testing/draw';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { VouchersBlock } from './VouchersBlock';

it('says what became of a code, and keeps the focus when a voucher is removed', async () => {
  resetPhone();
  phone.set({ screenReader: true });
  const voucher = { code: 'AVOIR10', amount: 10, type: 'VOUCHER' } as const;
  const block = (props: Partial<ComponentProps<typeof VouchersBlock>>) => (
    <VouchersBlock vouchers={[]} onAdd={() => {}} onDelete={() => {}} {...props} />
  );
  const { rerender } = draw(block({}));

  rerender(block({ bookingStatus: 'loading' }));
  rerender(block({ bookingStatus: 'error', error: 'Code inconnu' }));
  rerender(block({ bookingStatus: 'loading' }));
  rerender(block({ bookingStatus: 'success', vouchers: [voucher] }));
  expect(callsOf('screenReader', 'announce').flat()).toEqual(['Code inconnu', 'AVOIR10 , -10€ , ']);

  rerender(block({ bookingStatus: 'success' }));
  await waitFor(() => expect(callsOf('screenReader', 'focus')).toHaveLength(1));
});
