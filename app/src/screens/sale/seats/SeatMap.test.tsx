import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import type { Fault } from '@zenta/stand-in';
import { callsOf } from '#app/phone/testing';
import { pass, press, startApp, takeConsoleErrors } from '#app/testing/startApp';

type Options = Parameters<typeof startApp>[0];

const openTrain = (train: string, options?: Options) =>
  startApp({ sale: { until: 'SeatMap', from: 'parisEst', to: 'dijon', train }, ...options });

const BAG = [{ id: 'luggage', quantity: 1 }];

const loadPlan = () =>
  fireEvent(screen.getByTestId('floor-plan', { includeHiddenElements: true }), 'loadEnd');

function chooseSeat(position: number) {
  loadPlan();
  fireEvent.press(screen.getAllByRole('button', { name: /^\d+ - / }).at(position)!);
}

async function confirmSeatBesideBag() {
  const { standIn, select } = await startApp({
    sale: { until: 'SeatMap', from: 'parisEst', to: 'dijon', train: '7931', options: BAG },
  });
  const total = () => select(Store.Sale.selectors.bookingSelector)?.totalPriceToBePaid;
  const before = total()!;
  chooseSeat(-1);
  await press('Valider (+5€)');
  return { standIn, total, before };
}

async function reopenWithSeat() {
  const held = await confirmSeatBesideBag();
  await press(/^retour à la page/);
  expect(screen.getByText('1 sur 1 sièges réservés')).toBeOnTheScreen();
  await press('Recommencer');
  return held;
}

it('says so when the chosen seat was taken meanwhile', async () => {
  await openTrain('7903');
  chooseSeat(0);

  await pass(31_000);

  const lost = /La place \d+ \(1\) n'est malheureusement plus/;
  expect(screen.getByText(lost)).toBeOnTheScreen();
  expect(callsOf('screenReader', 'announce')).toEqual([[expect.stringMatching(lost)]]);
  expect(screen.getByText('0 sur 1 sièges réservés')).toBeOnTheScreen();
});

it('asks for a seat for everybody, and shows no price where seats are included', async () => {
  await startApp({
    sale: { until: 'SeatMap', family: 'PLUS', passengers: [{ type: 'A' }, { type: 'C' }] },
  });
  const confirm = () => screen.getByRole('button', { name: /^Valider\s*$/ });

  chooseSeat(0);
  expect(confirm()).toBeDisabled();
  chooseSeat(-1);
  expect(confirm()).toBeEnabled();
});

it('leads from the seat on the way back to the cart, before anything is paid', async () => {
  await startApp({
    sale: { until: 'SeatMap', direction: 'inbound', inboundInDays: 20, options: BAG },
  });
  chooseSeat(0);
  await press(/^Valider/);

  expect(screen.getByText('Panier')).toBeOnTheScreen();
});

it('keeps the choice when its response is lost, and charges the seat once', async () => {
  const { standIn, select } = await openTrain('7931');
  const total = () => select(Store.Sale.selectors.bookingSelector)?.totalPriceToBePaid;
  const before = total()!;
  standIn.play({ match: { path: '*/chooseSeats' }, play: 'cutAfter' });
  chooseSeat(-1);

  await press('Valider (+5€)');
  expect(screen.getByText(/n'a pas pu être enregistré/)).toBeOnTheScreen();
  await press('Valider (+5€)');

  expect(total()).toBe(before + 5);
  expect(screen.queryByText(/sièges réservés/)).toBeNull();
});

it('keeps the choice when the booking is read again while it is being saved', async () => {
  const { standIn, request } = await openTrain('7931');
  standIn.play({ match: { path: '*/chooseSeats' }, play: 'delay', ms: 2000 });
  chooseSeat(-1);
  await press('Valider (+5€)');
  await act(() => request(Store.Sale.actions.fetchBooking));
  await pass(2000);

  expect(screen.queryByText(/n'a pas pu être enregistré|sièges réservés/)).toBeNull();
});

it.each<[string, string, number, () => Promise<unknown>]>([
  ['no seat', '*/backOption', 0, () => press('Continuer sans choisir')],
  ['no seat', '*/addOptions', 0, () => press('Continuer sans choisir')],
  [
    'a new choice',
    '*/addOptions',
    5,
    () => {
      chooseSeat(-1);
      return press('Valider (+5€)');
    },
  ],
])(
  'gives a confirmed seat up for %s, and keeps the bag when %s fails',
  async (_, failing, added, tryAgain) => {
    const { standIn, total, before } = await reopenWithSeat();
    standIn.play({ match: { path: failing }, play: 'cutBefore', times: 2 });
    await press('Continuer sans choisir');
    expect(screen.getByText(/n'a pas pu être enregistré/)).toBeOnTheScreen();
    await tryAgain();

    expect(total()).toBe(before + added);
    expect(screen.queryByText(/sièges réservés/)).toBeNull();
  },
);

it.each<[string, string, Omit<Fault, 'match'>]>([
  ['is not awaited', 'backOption', { play: 'delay', ms: 3000 }],
  ['has failed', 'addOptions', { play: 'cutBefore', times: 2 }],
])(
  'keeps the bag when giving up a seat %s, and the traveller goes back',
  async (_, path, fault) => {
    const { standIn, total, before } = await reopenWithSeat();
    standIn.play({ match: { path: `*/${path}` }, ...fault });

    await press('Continuer sans choisir');
    await press(/^retour à la page/);
    await pass(5000);
    await press('Valider');
    await press('Continuer sans choisir');

    expect(total()).toBe(before);
    expect(screen.getByText('Panier')).toBeOnTheScreen();
  },
);

it('keeps the seat on the other train when one is given up', async () => {
  const { select } = await startApp({
    sale: { until: 'SeatMap', from: 'lyon', to: 'madrid', options: BAG },
  });
  const seats = () =>
    select(Store.Sale.selectors.bookingSelector)?.outbound?.segments.map(
      ({ seatMapPassengers: [held] }) => held?.name && held.seat?.number,
    );
  chooseSeat(0);
  await press(/^Valider/);
  chooseSeat(0);
  await press(/^Valider/);
  const [first] = seats()!;

  await press(/^retour à la page/);
  await press('Recommencer');
  await press('Continuer sans choisir');

  expect(seats()).toEqual([first, null]);
  expect(screen.queryByText(/sièges réservés/)).toBeNull();
});

it.each([
  ['the options, and added a bag', 'OptionsSelection', 5],
  ['the packages, which gives the booking up', 'PackageSelection', undefined],
] as const)(
  'ignores a late response when the traveller went back to %s',
  async (_, step, added) => {
    const { standIn, select, sales, request } = await openTrain('7931');
    const total = () => select(Store.Sale.selectors.bookingSelector)?.totalPriceToBePaid;
    const withSeat = total()! + 5;
    standIn.play({ match: { path: '*/chooseSeats' }, play: 'delay', ms: 10_000 });
    chooseSeat(-1);
    await press('Valider (+5€)');

    await act(async () => sales.navigate(step, { direction: 'outbound' }));
    await act(async () => {
      if (added) await request(Store.Sale.actions.submitOptions, 'outbound', BAG);
      else app.dispatch(Store.Sale.actions.cancelBooking());
    });
    await pass(11_000);

    expect(total()).toBe(added && withSeat + added);
  },
);

it('offers a retry and a skip when the map cannot be loaded, with a token that is still valid', async () => {
  const { standIn, sales } = await openTrain('7901', {
    beforeStart: standIn =>
      standIn.play({ match: { path: '*/getSeatMap' }, play: 'status', status: 500, times: 2 }),
  });
  await pass(1000);
  expect(screen.getByRole('button', { name: 'Continuer sans choisir' })).toBeOnTheScreen();
  await press('Actualiser');
  expect(screen.getByText('0 sur 1 sièges réservés')).toBeOnTheScreen();

  await act(async () => sales.navigate('ContactForm'));
  await act(async () => void app.dispatch(Store.APIAuth.actions.logout()));
  await act(async () => sales.navigate('SeatMap', { direction: 'outbound', segmentIndex: 0 }));
  await pass();
  expect(
    standIn
      .log()
      .filter(({ path }) => path.endsWith('getSeatMap'))
      .at(-1),
  ).toMatchObject({ status: 200, bearer: 'P' });
});

it('keeps a confirmed seat when the traveller does not wait for the map', async () => {
  const { standIn, total, before } = await confirmSeatBesideBag();
  standIn.play({ match: { path: '*/getSeatMap' }, play: 'silence' });

  await press(/^retour à la page/);
  await pass(1000);
  await press('Continuer sans choisir');

  expect(total()).toBe(before + 5);
  expect(screen.getByText('Panier')).toBeOnTheScreen();
});

it('keeps the way on in sight while a map that failed is loaded again by itself', async () => {
  await startApp({
    sale: { until: 'SeatMap' },
    beforeStart: standIn =>
      standIn.play({ match: { path: '*/getSeatMap' }, play: 'silence', times: 3 }),
  });

  await pass(1000);
  expect(screen.getByRole('button', { name: 'Continuer sans choisir' })).toBeOnTheScreen();
  await pass(100_000);
  expect(screen.getByRole('button', { name: 'Continuer sans choisir' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Actualiser' })).toBeOnTheScreen();

  await pass(30_000);
  expect(screen.getByText('0 sur 1 sièges réservés')).toBeOnTheScreen();
});

it.each([
  ['a bench on its second train', '7927', 'Continuer sans choisir'],
  ['too few seats', '7935', 'OK'],
])('a journey with %s says so, and leads to the cart', async (_, train, way) => {
  await openTrain(train);
  await press(way);
  expect(screen.queryByText(/sièges réservés/)).toBeNull();
  expect(screen.getByText('Panier', { includeHiddenElements: true })).toBeTruthy();
});

it('reports a full train once, and lets the traveller skip it', async () => {
  await openTrain('7937');
  await pass(31_000);

  expect(callsOf('crashReports', 'captureException')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Continuer sans choisir' })).toBeOnTheScreen();
  takeConsoleErrors();
});
