import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { pass, press, startApp } from '#app/testing/startApp';

const { actions, selectors } = Store.Sale;

const CHOOSE_BASIC = /^Choisir , Basique/;
const BACK = /^retour à la page/;
const heldBooking = () => app.select(selectors.bookingSelector);

it('takes the return journey out again when the traveller comes back to its packages', async () => {
  await startApp({ sale: { until: 'PackageSelection', direction: 'inbound', inboundInDays: 20 } });
  await press(CHOOSE_BASIC);
  expect(heldBooking()?.inbound).toBeTruthy();

  await press(BACK);

  expect(heldBooking()).toMatchObject({ outbound: expect.anything(), inbound: null });
  expect(screen.getByRole('button', { name: CHOOSE_BASIC })).toBeOnTheScreen();
});

it('lets the traveller choose again after a failure', async () => {
  const { standIn } = await startApp({ sale: { until: 'PackageSelection' } });
  standIn.play({ match: { path: '*/createbooking' }, play: 'cutBefore' });
  await press(CHOOSE_BASIC);
  fireEvent.press(screen.getByTestId('refresh-button'));
  await pass();

  await press(CHOOSE_BASIC);

  expect(screen.getByRole('button', { name: 'Valider mon panier' })).toBeOnTheScreen();
});

it('abandons a choice whose response the traveller did not wait for', async () => {
  const { standIn } = await startApp({ sale: { until: 'PackageSelection' } });
  standIn.play({ match: { path: '*/createbooking' }, play: 'delay', ms: 3000 });
  await press(CHOOSE_BASIC);
  await press(BACK);

  await pass(4000);

  expect(heldBooking()).toBeUndefined();
  expect(standIn.log().map(({ path }) => path)).toContain('/Sale/{bookingNumber}/provisional');
  expect(screen.queryByRole('button', { name: 'Valider mon panier' })).toBeNull();
});

it('books a package that is chosen again while the first choice is on its way', async () => {
  const { standIn } = await startApp({ sale: { until: 'PackageSelection' } });
  standIn.play({ match: { path: '*/createbooking' }, play: 'delay', ms: 3000 });
  await press(CHOOSE_BASIC);
  await press(BACK);
  fireEvent.press(screen.getAllByRole('button', { name: /68/ })[0]!);
  await pass();
  await press(/^Choisir , ZENTA PLUS/);

  await pass(4000);

  expect(heldBooking()?.outbound.segments[0]?.productFamilyId).toBe('PLUS');
  expect(screen.getByRole('button', { name: 'Valider mon panier' })).toBeOnTheScreen();
});

it('compares the packages by itself once, and offers no full package', async () => {
  await startApp({
    sale: { until: 'PackageSelection', from: 'parisEst', to: 'dijon', train: '7925' },
  });
  await press('OK');

  expect(app.select(Store.UserFlags.selectors.canShowComparisonOfferModalSelector)).toBe(false);
  expect(screen.getByText('Complet')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Choisir , ZENTA PLUS/ })).toBeNull();
});

it('offers no package of a train that has left meanwhile', async () => {
  await startApp({ sale: { until: 'PackageSelection', outboundInDays: 0 } });
  expect(screen.getByRole('button', { name: CHOOSE_BASIC })).toBeOnTheScreen();

  jest.setSystemTime(new Date('2026-05-05T00:30:00+02:00'));
  await pass(1000);

  expect(screen.getByText('Train parti')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: CHOOSE_BASIC })).toBeNull();
});

it('keeps asking about a hold that could not be renewed, and lets it go', async () => {
  const { standIn } = await startApp({ sale: { until: 'OptionsSelection' } });
  const warn = async () => {
    act(() => void app.dispatch(actions.updateExpiryStatus('nearlyExpired')));
    await pass();
  };
  standIn.play({ match: { path: '*/refreshBooking' }, play: 'cutBefore' });

  await warn();
  await press(/^Garder/);
  await press(/^Garder/);
  expect(screen.getByRole('button', { name: 'Valider mon panier' })).toBeOnTheScreen();

  await warn();
  await press(/^Libérer/);
  expect(heldBooking()).toBeUndefined();
  expect(screen.getByLabelText(/^Accueil/)).toBeOnTheScreen();
});
