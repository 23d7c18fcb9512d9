import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, phone } from '#app/phone/testing';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';

type Options = Parameters<typeof startApp>[0];

const DECLINE = '*/declineMatching';
const SHOWCASE = { until: 'SearchResults', from: 'parisEst', to: 'dijon' } as const;

const route = () => app.currentRoute()?.name;

async function goBack() {
  act(() => app.modals.goBack());
  await pass();
}

/** The bodies of all later requests whose path has this suffix. */
function bodiesSentTo(end: string) {
  const sent = jest.spyOn(globalThis, 'fetch');
  return () =>
    sent.mock.calls
      .filter(([address]) => `${address}`.endsWith(end))
      .map(([, request]): unknown => JSON.parse(`${request?.body}`));
}

async function followLink(matchingId: string) {
  const link = `https://next.zenta.example/fr-FR/sale/vedereviro/match?matching_id=${matchingId}&token=t`;
  act(() => phone.fire('link', link));
  await pass(1500);
}

async function openProposal(options?: Options) {
  const started = await startApp(options);
  await followLink('match-ok');
  return { ...started, declines: bodiesSentTo('declineMatching') };
}

/** Presses the button of a full train, which the results tell apart by their order. */
async function pressOnTrain(testID: string, position: number) {
  fireEvent.press(screen.getAllByTestId(testID)[position]!);
  await pass(1500);
}

describe('the proposal', () => {
  it('releases the seat after 240 seconds on screen, and a modal restarts the timer', async () => {
    const { declines } = await openProposal();
    await pass(20_000);
    await press('Non merci');
    await pass(20_000);
    await press('Non, revoir la proposition');
    await pass(235_000);
    expect(declines()).toEqual([]);

    await pass(10_000);
    expect(declines()).toHaveLength(1);
    expect(route()).toBe('SearchEngine');
  });

  it('keeps a seat that is being confirmed, and books it once, even when its link is followed again', async () => {
    const { declines, select, standIn } = await openProposal();
    const bookings = bodiesSentTo('createbooking');
    standIn.play({ match: { path: '*/createbooking' }, play: 'delay', ms: 15_000 });
    await pass(235_000);
    await press('Je la prends');
    await goBack();
    await pass(20_000);
    expect(app.currentRoute()).toMatchObject({
      name: 'OptionsSelection',
      params: { funnelType: 'resaleStandard' },
    });

    await followLink('match-ok');
    await goBack();
    await press('Je la prends');
    expect(route()).toBe('OptionsSelection');
    expect(bookings()).toHaveLength(1);
    expect(declines()).toEqual([]);

    await goBack();
    await goBack();
    expect(declines()).toHaveLength(1);
    expect(select(Store.Sale.selectors.bookingSelector)).toBeUndefined();
  });

  it('restarts the timer after a failed confirmation, and can be left after a failed decline', async () => {
    const { declines, standIn } = await openProposal();
    standIn.play({ match: { path: '*/createbooking' }, play: 'status', status: 500 });
    standIn.play({ match: { path: DECLINE }, play: 'status', status: 500, times: 0 });
    await press('Je la prends');
    expect(route()).toBe('ErrorModal');
    await goBack();

    await pass(245_000);
    expect(route()).toBe('ErrorModal');
    await goBack();
    await goBack();
    expect(route()).toBe('SearchEngine');
    expect(declines()).toHaveLength(1);
  });

  it('waits for the stations, and a slow refusal cannot be left half done', async () => {
    const { standIn } = await openProposal({
      beforeStart: standIn =>
        standIn.play({ match: { path: '*stations*' }, play: 'delay', ms: 8000, times: 0 }),
    });
    expect(screen.queryByText('Je la prends')).toBeNull();
    await pass(10_000);
    await press('Non merci');
    standIn.play({ match: { path: DECLINE }, play: 'delay', ms: 5000 });
    await press("Oui, j'y renonce");
    await goBack();
    await pass(5000);
    expect(screen.getByText("C'est noté")).toBeOnTheScreen();
    await goBack();
    expect(route()).toBe('SearchEngine');
  });

  it('leaves the return journey of an earlier search out of the sale', async () => {
    await openProposal({ sale: { until: 'SearchResults', inboundInDays: 20 } });
    await press('Je la prends');
    await press('Valider mon panier');
    expect(route()).toBe('ContactForm');
  });

  it('says that it comes without the pet of the search, which a link has nothing to do with', async () => {
    await startApp({ sale: { ...SHOWCASE, nbAnimal: 1 } });
    await pressOnTrain('vedereviro-direct', 0);
    expect(screen.getByText(/^Votre animal n'est pas compris/)).toBeOnTheScreen();

    await followLink('match-ok');
    expect(screen.getByText('Je la prends')).toBeOnTheScreen();
    expect(screen.queryByText(/^Votre animal/)).toBeNull();
  });

  it.each([
    ['match-gone', 'UnavailableTicket'],
    ['match-text', 'ErrorModal'],
  ])(
    'leads back from a worthless link (%s) to the purchase that it interrupted',
    async (id, shown) => {
      const { select } = await startApp({ sale: { until: 'ContactForm' } });
      const held = select(Store.Sale.selectors.bookingNumberSelector);
      await followLink(id);
      expect(route()).toBe(shown);

      await goBack();
      if (route() === 'VedereviroProposal') await goBack();
      expect(route()).toBe('ContactForm');
      expect(select(Store.Sale.selectors.bookingNumberSelector)).toBe(held);
    },
  );

  it('reports a seat that is gone and a refusal, and loads again what could not be loaded', async () => {
    const { standIn } = await startApp();
    await followLink('match-gone');
    expect(route()).toBe('UnavailableTicket');
    await goBack();
    expect(route()).toBe('SearchEngine');

    await followLink('match-text');
    expect(route()).toBe('ErrorModal');
    await goBack();

    standIn.play({ match: { path: '*/journeysearch' }, play: 'status', status: 500 });
    await followLink('match-ok');
    expect(route()).toBe('ErrorModal');
    await goBack();
    await press('Actualiser');
    await pass();
    expect(screen.getByText('Je la prends')).toBeOnTheScreen();
  });

  it('says that the seat is gone, and can be left at once, when its hold has ended', async () => {
    await startApp({ sale: SHOWCASE });
    const outlastHold = async () => {
      await press('Non merci');
      await pass(301_000);
      await press('Non, revoir la proposition');
    };

    await pressOnTrain('vedereviro-direct', 0);
    await outlastHold();
    await press('Je la prends');
    expect(route()).toBe('BuyerUnavailableResaleDirectModal');
    await press('Voir les autres trains');

    await pressOnTrain('vedereviro-direct', 0);
    await outlastHold();
    await goBack();
    expect(route()).toBe('SearchResults');

    await followLink('match-ok');
    await outlastHold();
    await press('Je la prends');
    expect(route()).toBe('UnavailableTicket');
    await press("Retour à l'accueil");
    expect(route()).toBe('SearchEngine');
  });
});

describe('a full train', () => {
  it('offers a seat at once, or the waiting list when that has gone, or refuses', async () => {
    await startApp({ sale: SHOWCASE });
    const declines = bodiesSentTo('declineMatching');
    await pressOnTrain('vedereviro-direct', 0);
    expect(screen.getByText('Je la prends')).toBeOnTheScreen();
    await goBack();
    expect(declines()).toHaveLength(1);
    expect(route()).toBe('SearchResults');

    await pressOnTrain('vedereviro-direct', 2);
    expect(route()).toBe('FailedModal');
    // Two presses on a modal's button close the modal, and not the page below.
    const ok = screen.getByRole('button', { name: 'OK' });
    act(() => [ok, ok].forEach(button => fireEvent.press(button)));
    await pass();
    expect(route()).toBe('SearchResults');

    await pressOnTrain('vedereviro-direct', 1);
    await press(/^M'inscrire en liste/);
    expect(app.currentRoute()).toMatchObject({
      name: 'VedereviroBuyerRegistrationModal',
      params: { funnelType: 'resaleDirect' },
    });
  });

  it('takes a customer on its waiting list once, whatever goes wrong before', async () => {
    const { standIn } = await startApp({
      customer: customer('bruno'),
      sale: { ...SHOWCASE, passengers: [{ type: 'A' }, { type: 'C' }], nbAnimal: 1 },
    });
    const type = (email: string) => fireEvent.changeText(screen.getByDisplayValue(/@/), email);
    const submit = async () => {
      await press('Valider');
      await pass();
    };
    await pressOnTrain('vedereviro-inscription', 1);
    expect(screen.getByDisplayValue('bruno@example.test')).toBeOnTheScreen();
    for (const price of ['34€', '8€', '42€']) expect(screen.getByText(price)).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('checkbox'));

    type('ada@refused.test');
    await submit();
    expect(screen.getByText(/ : \S/)).toBeOnTheScreen();

    type('Alice@example.test');
    await submit();
    expect(screen.getByText("Vous êtes déjà inscrit en liste d'attente")).toBeOnTheScreen();

    standIn.play({ match: { path: '*/preorder' }, play: 'status', status: 500 });
    type('bruno@example.test');
    await submit();
    await press('Réessayer');
    await submit();
    expect(screen.getByText('Vous êtes 3ème en liste d’attente')).toBeOnTheScreen();

    await press('Voir les autres trains');
    expect(screen.getByText("Vous êtes 3ème en liste d'attente")).toBeOnTheScreen();
  });
});

describe('a seller', () => {
  const openBooking = (number: string) =>
    startApp({ booking: booking(number), open: ['AfterSales', { screen: 'Booking' }] });
  const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));
  const refusal = { play: 'status', status: 409, body: { messageFront: 'Trop tard' } } as const;

  async function offerSeat() {
    await press(/^Revendre ma place/);
    expect(screen.getByRole('button', { name: 'Mettre en vente' })).toBeDisabled();
    tick(/aller/);
    await press('Mettre en vente');
  }

  it('is told of a refused offer, and can offer again', async () => {
    const { standIn } = await openBooking('SELLME');
    standIn.play({ match: { path: '*/vedereviro/sell' }, ...refusal });
    await offerSeat();
    await press("J'ai compris");

    standIn.play({ match: { path: '*/vedereviro/sell' }, play: 'delay', ms: 5000 });
    await offerSeat();
    expect(screen.getByRole('button', { name: 'Pas maintenant' })).toBeDisabled();
    await pass(5000);
    await press('Revenir à ma réservation');
    expect(screen.getByText(/Votre place est en vente/)).toBeOnTheScreen();
  });

  it('sees an offer that was made after its time-out, once the app is opened again', async () => {
    const { standIn } = await openBooking('SELLME');
    standIn.play({ match: { path: '*/vedereviro/sell' }, play: 'lateWork', ms: 40_000 });
    await offerSeat();
    await pass(30_000);
    await press("J'ai compris");
    await pass(10_000);
    expect(screen.queryByText(/Votre place est en vente/)).toBeNull();

    act(() => phone.fire('appState', 'background'));
    act(() => phone.fire('appState', 'active'));
    await pass();
    expect(screen.getByText(/Votre place est en vente/)).toBeOnTheScreen();
  });

  it('withdraws an offer, and gets no confirmation when that is refused', async () => {
    const { standIn } = await openBooking('ONSALE');
    standIn.play({ match: { path: '*/vedereviro/delete' }, ...refusal });
    await press('Annuler la revente');
    expect(callsOf('firebaseAnalytics', 'logEvent').slice(-2).flat()).toEqual(
      expect.arrayContaining([
        expect.objectContaining({ screen_class: '/after-sales/exchange-cancel-resale' }),
        expect.objectContaining({ screen_class: '/after-sales/outbound/seller-annulation' }),
      ]),
    );
    await press('Oui, garder ma place');
    expect(route()).toBe('ErrorModal');
    await goBack();

    act(() => app.modals.navigate('SellerRegistrationFormModal'));
    await pass();
    expect(screen.getByRole('checkbox')).toBeDisabled();
    const withdrawals = bodiesSentTo('vedereviro/delete');
    await press('En vente, Annuler la revente');
    await press('Oui, garder ma place');
    expect(withdrawals()).toEqual([{ outbound: true, inbound: false }]);
    await press('Revenir à ma réservation');
    expect(route()).toBe('Booking');
    expect(screen.queryByText(/Votre place est en vente/)).toBeNull();
  });

  it('is warned before an exchange, and may give it up or go on', async () => {
    await openBooking('ONSALE');
    const askForExchange = async () => {
      await press(/^Changer de date/);
      fireEvent.press(screen.getByRole('checkbox'));
      await press('Continuer');
      expect(route()).toBe('ConfirmSellerExchangeModal');
    };

    await askForExchange();
    await press('Pas maintenant');
    expect(route()).toBe('Booking');

    await askForExchange();
    await press('Continuer');
    expect(route()).toBe('SearchResults');
  });

  it('offers both journeys in one request, the outbound first', async () => {
    const { select, dispatch, standIn } = await openBooking('RETURN');
    const offers = bodiesSentTo('vedereviro/sell');
    const record = select(Store.AfterSale.selectors.bookingSelector)!;
    const { outbound, inbound } = record;
    const vedereviro = { canVedereviro: true, waitingSlot: null };
    const onFullTrains = {
      ...record,
      outbound: { ...outbound, vedereviro },
      inbound: { ...inbound, vedereviro },
    };
    standIn.play({ match: { path: '*/vedereviro/sell' }, play: 'status', status: 200, body: {} });
    act(() => {
      dispatch({ type: 'afterSale/booking/fetched', payload: onFullTrains });
      app.modals.navigate('SellerRegistrationFormModal');
    });
    await pass();

    tick(/retour/);
    tick(/aller/);
    await press('Mettre en vente');
    expect(offers()).toMatchObject([
      [{ service_date: outbound?.serviceDate }, { service_date: inbound?.serviceDate }],
    ]);
    expect(app.currentRoute()?.params).toEqual({ trackingSubKey: 'both' });
  });
});
