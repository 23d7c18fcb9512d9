import { getApi } from '#core/api';
import { fromWire } from '#core/api/keys';
import type { Direction } from '#core/api/records';
import { network } from '#core/assets/network';
import { bookingOf } from '#core/store/bookingResponse';
import { dataOf } from '#core/store/responses';
import { Stations } from '#core/store/stations';
import { startCore } from '#core/testing/startCore';
import { Sale } from '..';
import type { JourneySearchParams } from '../journeySearch/state';
import { fillInContacts } from './pricedSteps';

const { actions, selectors } = Sale;

export type Place = keyof typeof network.codes;
export type Buyer = Awaited<ReturnType<typeof startBuyer>>;

const CHALLENGE_ENDS = {
  returnUrl: 'https://next.zenta.example/paymentSuccess',
  pendingUrl: 'https://next.zenta.example/pendingPayment',
  errorUrl: 'https://next.zenta.example/paymentError',
};

/** The stand-in decides by the last four digits. */
export const newCard = (lastDigits = '1112') => ({
  ...CHALLENGE_ENDS,
  paymentToken: `test-${lastDigits}`,
  paymentMethod: 'NONE_INV_MOBILE',
});

export const savedCard = (obfuscatedCardNumber: string) => ({
  ...CHALLENGE_ENDS,
  cardName: 'Carte perso',
  obfuscatedCardNumber,
  paymentTokenCvc: 'test-cvc',
  paymentMethod: 'NONE_INV_MOBILE_TOKEN',
});

export const applePay = (cardBrand = 'VISA') => ({
  applePayKey: 'key',
  cardBrand,
  tokenReferenceId: 'reference',
});

/** The error text that screens use to distinguish failures. */
export const failureIn = ({ error }: { error?: { content: Error } }) => error?.content.message;

/** A test buyer with the stations loaded, who goes through a sale as the screens do. */
export async function startBuyer(core = startCore()) {
  const { dispatch, request, select, settle } = core;
  const connection = jest.spyOn(globalThis, 'fetch');
  dispatch(Stations.actions.fetchStations());
  await settle();

  const station = (place: Place) =>
    select(Stations.selectors.stationByUICCodeSelector(network.codes[place]))!;

  const trip = (from: Place, to: Place, change?: Partial<JourneySearchParams>) => ({
    origin: station(from),
    destination: station(to),
    outboundDate: '2026-05-20',
    passengers: [{ type: 'A' as const }],
    ...change,
  });

  async function search(params: JourneySearchParams) {
    const result = await request(actions.fetchJourneys, { params, saveInHistory: true });
    await settle();
    return result;
  }

  const trains = (direction: Direction = 'outbound') =>
    select(selectors.journeySearchServicesByDirectionSelector(direction));

  function book(direction: Direction = 'outbound', service = trains(direction)[0]!) {
    dispatch(actions.selectService(direction, service));
    return request(actions.selectPackage, direction, service.packages[0]!, '1.0.0');
  }

  return {
    ...core,
    station,
    trip,
    search,
    trains,
    book,
    booking: () => select(selectors.bookingSelector),

    /** Requested directly, bypassing the store. */
    async onBackEnd() {
      const { bookingNumber, customer } = select(selectors.bookingSelector)!;
      const token = dataOf(await getApi().login());
      const wanted = { bookingNumber, contactEmail: customer?.email };
      return bookingOf(await getApi().saleGetBooking(token, wanted, 'fr-FR'));
    },

    /** Runs the sale until a booking is held, with its offered options and its contacts. */
    async reachCart(change?: Partial<JourneySearchParams>) {
      await search(trip('parisSud', 'marseille', change));
      await book();
      dispatch(actions.fetchOptions('outbound'));
      await fillInContacts(core);
      await settle();
    },

    /** The requests whose path has this suffix, oldest first. */
    sent: (ending: string) =>
      connection.mock.calls
        .map(([address, init]) => ({ address: new URL(`${address}`, 'http://localhost'), init }))
        .filter(({ address }) => address.pathname.endsWith(ending))
        .map(({ address, init }) => ({
          query: Object.fromEntries(address.searchParams),
          body: fromWire(JSON.parse(`${init?.body ?? '{}'}`)) as Record<string, unknown>,
        })),

    /** The caller identities that the stand-in logged. */
    bearersOf: (ending: string) =>
      core.standIn.log().flatMap(({ path, bearer }) => (path.endsWith(ending) ? bearer : [])),
  };
}
