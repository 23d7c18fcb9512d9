/*
 * Delays a response by 3 seconds, sends the traveller to another page meanwhile, and checks what
 * the late answer may still open. In the table's cases the next page waits until the traveller
 * returns; in the last test the page has moved on to another token, and the answer must open
 * nothing.
 */
import { act } from '@testing-library/react-native';
import type { Scene } from '#app/steering/scene';
import { customer, pass, press, startApp } from '#app/testing/startApp';

it.each<[string, Scene, string | RegExp, string, string]>([
  [
    'the form of a refund',
    { open: ['AfterSales', { screen: 'PreRefundDetails', params: { token: 'fees' } }] },
    'Continuer',
    '*/getRefundFormLink',
    'WebViewModal',
  ],
  [
    'the step after a package',
    { sale: { until: 'PackageSelection' } },
    /^Choisir , Basique/,
    '*/createbooking',
    'OptionsSelection',
  ],
  [
    'the step after the contacts',
    { customer: customer(), sale: { until: 'ContactForm' } },
    'Valider',
    '*/updateContacts',
    'SeatMap',
  ],
])('%s waits while the traveller looks at another page', async (_, scene, button, path, next) => {
  const { standIn, modals, currentRoute } = await startApp(scene);
  standIn.play({ match: { path }, play: 'delay', ms: 3000 });
  await press(button);

  // The 4 seconds passed below outlast the delay of 3, so the answer arrives while the other page
  // is in front.
  act(() => modals.navigate('Mores', { screen: 'Notification' }));
  await pass(4000);
  expect(currentRoute()?.name).toBe('Notification');

  act(() => modals.goBack());
  await pass();
  expect(currentRoute()?.name).toBe(next);
});

it('opens no form of a refund once the page shows that of another link', async () => {
  const { standIn, afterSales, currentRoute } = await startApp({
    open: ['AfterSales', { screen: 'PreRefundDetails', params: { token: 'fees' } }],
  });
  standIn.play({ match: { path: '*/getRefundFormLink' }, play: 'delay', ms: 3000 });
  await press('Continuer');

  // The screen stays the same and only the token changes, so a form that opened would show in the
  // route's name.
  act(() => afterSales.navigate('PreRefundDetails', { token: 'voucher' }));
  await pass(4000);

  expect(currentRoute()?.name).toBe('PreRefundDetails');
});
