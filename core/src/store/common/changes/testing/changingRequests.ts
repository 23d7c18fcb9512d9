// Every request that changes a booking, with the steps that lead up to it.
import type { BookingRecord } from '#core/api/records';
import type { TicketPathRules } from '#core/booking/afterSale/path/steps';
import { Store } from '#core/index';
import { offerOf } from '#core/store/afterSale/testing/offerOf';
import { startTraveller, type Traveller } from '#core/store/afterSale/testing/startTraveller';
import type { RequestStatus } from '#core/store/request';
import { fillInContacts } from '#core/store/sale/testing/pricedSteps';
import {
  applePay,
  newCard,
  savedCard,
  startBuyer,
  type Buyer,
} from '#core/store/sale/testing/startBuyer';
import type { RootState } from '#core/store/state';
import { startCustomer } from '#core/testing/startCustomer';
import { pickSeats } from '../../booking/testing/seatMap';

const { actions: sale, selectors: inSale } = Store.Sale;
const { actions: after, selectors: afterSale } = Store.AfterSale;

export interface Situation extends Pick<Buyer, 'pass' | 'request' | 'select' | 'standIn'> {
  area: typeof Store.Sale | typeof Store.AfterSale;
  /** Sends the request, and gives its failure. */
  send(): Promise<{ error?: unknown }>;
  onBackEnd(): Promise<BookingRecord>;
}

export interface ChangingRequest {
  path: string;
  /** How many requests to that path pass before the one that meets the fault. */
  skip?: number;
  /** It confirms the booking, while the cart still shows the amount that was due. */
  isFinal?: boolean;
  /** It reads the booking before it is sent, to see whether the change is still there. */
  readsFirst?: boolean;
  prepare(): Promise<Situation>;
}

type Steps<Actor> = (actor: Actor) => Promise<Situation['send']> | Situation['send'];

const bag = [{ id: 'luggage', quantity: 1 }];
const optins = { refusedCommercialInfos: true, acceptedCommercialInfos: false };

const ofBuyer =
  (steps: Steps<Buyer>, start = startBuyer) =>
  async (): Promise<Situation> => {
    const buyer = await start();
    await buyer.reachCart({ inboundDate: '2026-05-22' });
    return { ...buyer, area: Store.Sale, send: await steps(buyer) };
  };

const ofTraveller = (number: string, steps: Steps<Traveller>) => async (): Promise<Situation> => {
  const traveller = await startTraveller(number);
  return { ...traveller, area: Store.AfterSale, send: await steps(traveller) };
};

/** For the requests that take no callback. */
async function untilEnded(
  { select, settle }: Pick<Buyer, 'select' | 'settle'>,
  statusSelector: (state: RootState) => RequestStatus | undefined,
) {
  await settle();
  while (select(statusSelector) === 'loading')
    await new Promise(resolve => setTimeout(resolve, 1000));
}

const sendVoucher =
  ({ dispatch, select, settle }: Buyer, action: { type: string }) =>
  async () => {
    dispatch(action);
    await untilEnded({ select, settle }, inSale.bookingStatusSelector);
    return { error: select(inSale.bookingErrorSelector) };
  };

async function withReturn(buyer: Buyer) {
  await buyer.book('inbound');
  buyer.dispatch(sale.fetchOptions('inbound'));
  await buyer.settle();
}

const bothDirections = ofBuyer(async buyer => {
  await withReturn(buyer);
  return () => buyer.request(sale.submitBothDirectionOptions, bag, bag);
});

async function givingUpSeats(buyer: Buyer) {
  await buyer.request(sale.submitOptions, 'outbound', bag);
  await (await pickSeats(buyer, 'Sale')).submit();
  return () => buyer.request(sale.releaseSeats, 'outbound');
}

const IN_SALE: Record<string, ChangingRequest> = {
  'a first train': {
    path: '*/createbooking',
    prepare: ofBuyer(
      ({ book, trains }) =>
        () =>
          book('outbound', trains()[1]),
    ),
  },
  'a resold seat': {
    path: '*/createbooking',
    async prepare() {
      const buyer = await startBuyer();
      await buyer.request(sale.assignSellers, { matchingId: 'match-ok', token: 't' });
      await buyer.settle();
      const train = buyer.select(inSale.vedereviroJourneySearchServiceSelector);
      return { ...buyer, area: Store.Sale, send: () => buyer.book('outbound', train) };
    },
  },
  'a return train': {
    path: '*/addinboundbooking',
    prepare: ofBuyer(
      ({ book }) =>
        () =>
          book('inbound'),
    ),
  },
  'giving up the return': {
    path: '*/backTravel',
    prepare: ofBuyer(async buyer => {
      await withReturn(buyer);
      // Once the return is gone, there is nothing to try again.
      return async () =>
        buyer.booking()?.inbound ? buyer.request(sale.revertTravels, 'inbound') : {};
    }),
  },
  options: {
    path: '*/addOptions',
    prepare: ofBuyer(
      ({ request }) =>
        () =>
          request(sale.submitOptions, 'outbound', bag),
    ),
  },
  'options of both directions, on the way there': { path: '*/addOptions', prepare: bothDirections },
  'options of both directions, on the way back': {
    path: '*/addOptions',
    skip: 1,
    prepare: bothDirections,
  },
  'one bag less': {
    path: '*/addOptions',
    prepare: ofBuyer(async ({ request }) => {
      await request(sale.submitOptions, 'outbound', [{ id: 'luggage', quantity: 2 }]);
      const less = [{ id: 'luggage', quantity: -1 }];
      return () => request(sale.submitBothDirectionOptions, less, undefined);
    }),
  },
  'giving up the options': {
    path: '*/backOption',
    prepare: ofBuyer(async ({ request }) => {
      await request(sale.submitOptions, 'outbound', bag);
      return () => request(sale.revertOptions, 'outbound');
    }),
  },
  seats: {
    path: '*/chooseSeats',
    prepare: ofBuyer(async buyer => (await pickSeats(buyer, 'Sale')).submit),
  },
  'giving up a seat, while the options are taken out': {
    path: '*/backOption',
    prepare: ofBuyer(givingUpSeats),
  },
  'giving up a seat, while the options are booked again': {
    path: '*/addOptions',
    prepare: ofBuyer(givingUpSeats),
  },
  'contacts with another e-mail': {
    path: '*/updatecontacts',
    prepare: ofBuyer(buyer => () => fillInContacts(buyer, { firstName: 'Eva' }, 'eva@example.org')),
  },
  'marketing choices': {
    path: '*/updateOptins',
    prepare: ofBuyer(
      ({ request }) =>
        () =>
          request(sale.updateOptins, optins),
    ),
  },
  'a new hold': {
    path: '*/refreshBooking',
    prepare: ofBuyer(
      ({ request }) =>
        () =>
          request(sale.refreshBooking),
    ),
  },
  'a voucher': {
    path: '*/addvoucher',
    prepare: ofBuyer(buyer => sendVoucher(buyer, sale.addBookingVoucher('AVOIR10'))),
  },
  'taking a voucher out': {
    path: '*/deletevoucher',
    prepare: ofBuyer(async buyer => {
      await sendVoucher(buyer, sale.addBookingVoucher('AVOIR10'))();
      return sendVoucher(buyer, sale.deleteBookingVoucher('AVOIR10'));
    }),
  },
  'a confirmation': {
    path: '*/confirm',
    isFinal: true,
    prepare: ofBuyer(async buyer => {
      await sendVoucher(buyer, sale.addBookingVoucher('AVOIR500'))();
      return () => buyer.request(sale.confirmBooking, buyer.booking()?.bookingNumber);
    }),
  },
  'a new card': {
    path: '*/makePayment',
    isFinal: true,
    prepare: ofBuyer(
      ({ request }) =>
        () =>
          request(sale.makePayment, newCard()),
    ),
  },
  'a saved card': {
    path: '*/makeTokenPayment',
    isFinal: true,
    prepare: ofBuyer(
      ({ request }) =>
        () =>
          request(sale.makeTokenPayment, savedCard('############1112')),
      async () => startBuyer(await startCustomer()),
    ),
  },
  'Apple Pay': {
    path: '*/makeApplePayment',
    isFinal: true,
    prepare: ofBuyer(
      ({ request }) =>
        () =>
          request(sale.makeApplePayment, applePay()),
    ),
  },
};

const addOptions = { requiresOutboundModification: true };
const exchange = { requiresOutboundExchange: true };

const during = (number: string, rules: TicketPathRules, steps: Steps<Traveller>) =>
  ofTraveller(number, async traveller => {
    await traveller.begin(rules);
    return steps(traveller);
  });

const owing = (steps: Steps<Traveller>) =>
  during('FEES12', exchange, async traveller => {
    await traveller.exchange('outbound');
    return steps(traveller);
  });

const AFTER_SALE: Record<string, ChangingRequest> = {
  'an exchange': {
    path: '*/rebook',
    prepare: during('FEES12', exchange, async ({ otherTrain, request }) => {
      const service = await otherTrain('outbound');
      return () => request(after.rebookBooking, { direction: 'outbound', service });
    }),
  },
  'a change of station': {
    path: '*/rebook',
    prepare: ofTraveller('NOSTOP', async ({ dispatch, request, select, settle }) => {
      dispatch(after.fetchStations('outbound', 0));
      await settle();
      const origin = select(afterSale.selectedStationsSelector('outbound', 0)).departureStation!;
      const destination = select(afterSale.destinationStationsSelector(origin)).at(-1)!;
      const stations = { origin, destination };
      return () =>
        request(after.updateBookingStations, { direction: 'outbound', segmentIndex: 0, stations });
    }),
  },
  'a cancellation': {
    path: '*/cancelJourneys',
    prepare: ofTraveller('RETURN', ({ opened, request }) => {
      const segments = opened.inbound!.segments.map(({ serviceIdentifier }) => serviceIdentifier);
      return () => request(after.cancelJourneysBooking, { segments });
    }),
  },
  'an upgrade': {
    path: '*/upgrade',
    prepare: ofTraveller('ONEWAY', ({ request, select }) => {
      const service = select(afterSale.bookingServicesSelector).outbound!;
      return () => request(after.upgradeBookingPackage, 'outbound', service);
    }),
  },
  'options with an upgrade': {
    path: '*/addOptions',
    prepare: during(
      'RETURN',
      addOptions,
      ({ request }) =>
        () =>
          request(after.submitOptions, {
            direction: 'outbound',
            options: bag,
            upgradeOptionSelected: true,
          }),
    ),
  },
  'options of an exchange': {
    path: '*/addOptions',
    prepare: owing(
      ({ request }) =>
        () =>
          request(after.submitOptions, { direction: 'outbound', options: bag }),
    ),
  },
  seats: {
    path: '*/chooseSeats',
    prepare: ofTraveller(
      'ONEWAY',
      async traveller => (await pickSeats(traveller, 'AfterSale')).submit,
    ),
  },
  'a child and a pet': {
    path: '*/addPassengers',
    prepare: ofTraveller(
      'ONEWAY',
      ({ request }) =>
        () =>
          request(after.addBookingPassengers, { children: 1, nbBabies: 0, pets: 1 }),
    ),
  },
  'another name': {
    path: '*/updatecontacts',
    prepare: ofTraveller(
      'ONEWAY',
      ({ sendContacts }) =>
        () =>
          sendContacts({ lastName: 'Roy' }),
    ),
  },
  'marketing choices': {
    path: '*/updateOptins',
    prepare: owing(
      ({ request }) =>
        () =>
          request(after.updateOptins, optins),
    ),
  },
  'a voucher': {
    path: '*/addvoucher',
    prepare: owing(
      ({ request }) =>
        () =>
          request(after.addBookingVoucher, 'AVOIR10'),
    ),
  },
  'taking a voucher out': {
    path: '*/deletevoucher',
    prepare: owing(async ({ request }) => {
      await request(after.addBookingVoucher, 'AVOIR10');
      return () => request(after.deleteBookingVoucher, 'AVOIR10');
    }),
  },
  'giving up a change': {
    path: '*/revert',
    prepare: owing(
      ({ request }) =>
        () =>
          request(after.revertAfterSale),
    ),
  },
  'a confirmation': {
    path: '*/confirm',
    isFinal: true,
    readsFirst: true,
    prepare: owing(async ({ request }) => {
      await request(after.addBookingVoucher, 'AVOIR500');
      return () => request(after.confirmBooking, 'FEES12');
    }),
  },
  'a card': {
    path: '*/makePayment',
    isFinal: true,
    readsFirst: true,
    prepare: owing(
      ({ request }) =>
        () =>
          request(after.makePayment, newCard()),
    ),
  },
  'a test invoice': {
    path: '*/invoiceTest',
    isFinal: true,
    readsFirst: true,
    prepare: owing(
      ({ request }) =>
        () =>
          request(after.makePaymentWithInvoiceTest),
    ),
  },
  'a recredit': {
    path: '*/refundVoucher/*',
    prepare: ofTraveller('SOLDIT', traveller => async () => {
      const { dispatch, request, select } = traveller;
      // The list is read again after a failure, and offers no voucher that has been paid back.
      const [voucher] = (await request(after.fetchVouchers)).data!;
      if (voucher?.status !== 'Available') return {};

      dispatch(after.refundVoucher(voucher.code));
      await untilEnded(traveller, afterSale.refundVoucherStatusSelector);
      return { error: select(afterSale.refundVoucherErrorSelector) };
    }),
  },
  'Apple Pay, for customer care': {
    path: '*/makeApplePayment',
    isFinal: true,
    readsFirst: true,
    prepare: ofTraveller(
      'CRCPAY',
      ({ request }) =>
        () =>
          request(after.makeApplePayment, applePay()),
    ),
  },
  'an offer for resale': {
    path: '*/vedereviro/sell',
    prepare: ofTraveller('SELLME', ({ opened, request, select }) => async () => {
      const offer = { bookingNumber: 'SELLME', data: [offerOf(opened.outbound)] };
      const { error } = await request(after.sellerSignUp, offer);
      return { error: error ?? select(afterSale.vedereviroErrorMessageSelector) };
    }),
  },
  'withdrawing an offer': {
    path: '*/vedereviro/delete',
    prepare: ofTraveller(
      'ONSALE',
      ({ request }) =>
        () =>
          request(after.sellerCancelRegistration, {
            bookingNumber: 'ONSALE',
            data: { outbound: true, inbound: false },
          }),
    ),
  },
};

const named = (area: string, requests: Record<string, ChangingRequest>) =>
  Object.entries(requests).map(([name, request]) => [`${area}: ${name}`, request] as const);

export const CHANGING_REQUESTS = [...named('sale', IN_SALE), ...named('after-sale', AFTER_SALE)];
