import { fireEvent, screen } from '@testing-library/react-native';
import { type APITypes, Store } from '@zenta/core';
import type { ComponentProps } from 'react';
import { TicketCard } from '#app/components/tickets/TicketCard';
import { draw } from '#app/design-system/testing/draw';
import { callsOf, phone } from '#app/phone/testing';
import type { SaleScene } from '#app/steering/saleScene';
import { pass, press, startApp, takeConsoleErrors } from '#app/testing/startApp';

const openTickets = (sale: Omit<SaleScene, 'until'> = {}) =>
  startApp({
    sale: { ...sale, until: 'BookingConfirmation' },
    open: ['Sales', { screen: 'Tickets', params: { isAfterSale: false }, pop: true }],
  });

it('shows a ticket for each traveller, and reports the trip once', async () => {
  await openTickets({
    passengers: [{ type: 'A' }, { type: 'A' }, { type: 'C' }],
    nbBabies: 1,
    inboundInDays: 20,
  });

  expect(screen.getByText('Clara Morel')).toBeTruthy();
  expect(screen.getAllByText('+1 Nimbo')).toHaveLength(2);
  expect(phone.settings.brightness).toBe(1);
  expect(
    callsOf('push', 'trackEvent').filter(([name]) => name === 'downloaded_ticket_2'),
  ).toHaveLength(1);
});

it('opens from the confirmation without a network', async () => {
  const { standIn } = await startApp({ sale: { until: 'BookingConfirmation' } });
  standIn.play({ match: { path: '*' }, play: 'cutBefore', times: 0 });

  await press(/^Accéder à vos billets/);

  expect(screen.getByLabelText(/^Code du billet/)).toBeOnTheScreen();
});

it('adds the passes to the wallet, also after a failure', async () => {
  const { standIn } = await openTickets();
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  standIn.play({ match: { path: '*/pkPasses' }, play: 'status', status: 500 });

  await press('+ Wallet');
  expect(callsOf('crashReports', 'captureException')).toHaveLength(1);
  takeConsoleErrors();
  fireEvent.press(screen.getByTestId('close-button'));
  await pass();

  await press('+ Wallet');
  expect(callsOf('wallet', 'addPasses')).toEqual([[1]]);
  expect(screen.getByText('Billets ajoutés à votre portefeuille')).toBeTruthy();
});

type Train = ComponentProps<typeof TicketCard>['segments'][number];

it.each<[string, Partial<Train>, isBlocked: boolean, canBoard: boolean]>([
  ['runs', {}, false, true],
  ['ends before its destination', { stationsCrossedOut: ['lille'] }, false, true],
  ['does not stop at its departure', { stationsCrossedOut: ['paris'] }, false, false],
  ['does not run', { serviceCrossedOut: true }, false, false],
  ['does not run, as the live news say', {}, true, false],
])('is ready to board, or not, when its train %s', (_, change, blocked, canBoard) => {
  const train = {
    departureStation: { UICStationCode: 'paris' },
    arrivalStation: { UICStationCode: 'lille' },
    ...change,
  } as Train;
  const tickets = {
    productCategory: '',
    passengers: [{ firstName: 'Ada', readyToGo: true } as APITypes.TicketPassenger],
  };

  draw(
    <TicketCard
      segments={[train]}
      tickets={[tickets]}
      segmentsDelayEvents={[{ departure: { time: '', realTime: '', blocked } }]}
    />,
  );

  expect(screen.getByText(/Ada/)).toBeTruthy();
  expect(!!screen.queryByText('Prêt à embarquer')).toBe(canBoard);
});

it('shows the tickets of the chosen train when one before it is cancelled', async () => {
  const { select } = await openTickets({ from: 'parisEst', to: 'dijon', train: '7929' });
  const cart = select(Store.Sale.selectors.cartRecapSelector).outbound!;
  const segments = cart.segments.map((train, index) => ({ ...train, isCancelled: index === 0 }));
  const tickets = select(Store.SavedBookings.selectors.nextDepartureTripTicketsSelector)!.map(
    (train, index) => ({
      ...train,
      passengers: train.passengers!.map(rider => ({ ...rider, lastName: `on train ${index + 1}` })),
    }),
  );
  screen.unmount();

  draw(<TicketCard segments={segments} tickets={tickets} />);
  expect(screen.getByText('Ada on train 2')).toBeTruthy();

  fireEvent.press(screen.getByRole('combobox'));
  await pass();
  expect(screen.queryByText(/^Paris.* ➔ /)).toBeNull();
  fireEvent.press(screen.getByText(/➔ Dijon/));
  await pass();
  expect(screen.getByText('Ada on train 3')).toBeTruthy();
});
