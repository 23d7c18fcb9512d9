import { path } from '#core/api/address';
import type {
  BookingReference,
  ChosenService,
  OptionChange,
  ProductsQuery,
} from '#core/api/bodies';
import type {
  BookingRecord,
  Day,
  Direction,
  ProductSearchResponse,
  TicketsDetails,
  Token,
} from '#core/api/records';
import * as shapes from '#core/api/shapes';
import { bookingChanges } from './bookingChanges';
import type { Requests } from './requests';

type NewBooking = ChosenService & {
  vedereviro?: { matchingId: string; token?: string };
  appVersion?: string;
  nbBabies?: number;
};
type Inbound = ChosenService & { booking: string };
type Options = { direction: Direction; options: OptionChange[]; booking: BookingReference };
export type SalesOpening = {
  email: string;
  serviceName: string;
  origin: string;
  destination: string;
  date: Day;
};

function serviceToBook({ service, package: chosen }: ChosenService) {
  const { id, serviceDate, segments, departureStation, arrivalStation } = service;
  const packages = service.packages.filter(
    ({ productFamilyId }) => productFamilyId === chosen.productFamilyId,
  );
  return { id, serviceDate, segments, departureStation, arrivalStation, packages };
}

export function saleOperations(requests: Requests) {
  const { get, post, remove, send, sendBooking } = requests;
  const changes = bookingChanges(requests, 'Sale');

  return {
    saleConfirmBooking: changes.confirm,
    saleUpdateContacts: changes.updateContacts,
    saleUpdateOptins: changes.updateOptins,
    saleAddVoucher: changes.addVoucher,
    saleDeleteVoucher: changes.deleteVoucher,
    saleProductSearch: send<ProductsQuery, ProductSearchResponse>(
      '/Sale/productsearch',
      shapes.offeredOptions,
    ),
    saleBackOptions: sendBooking<{ direction: Direction }, BookingRecord>(
      '/Sale/{bookingNumber}/backOption',
      shapes.booking,
    ),
    saleBackTravel: sendBooking<{ direction: Direction }, BookingRecord>(
      '/Sale/{bookingNumber}/backTravel',
      shapes.booking,
    ),
    saleRegisterSalesOpeningNotification: send<SalesOpening, object>(
      '/Sale/register',
      shapes.asSent,
    ),

    saleCreateBooking: (token: Token, choice: NewBooking, language?: string) => {
      const { service, vedereviro, appVersion, nbBabies } = choice;
      const services = [{ ...serviceToBook(choice), direction: service.direction }];
      return post<BookingRecord>('/Sale/createbooking', {
        token,
        language,
        body: { services, vedereviro, appVersion, nbBabies },
        shape: shapes.booking,
      });
    },

    saleUpdateBookingForInbound: (token: Token, choice: Inbound, language?: string) =>
      post<BookingRecord>(path`/Sale/${choice.booking}/addinboundbooking`, {
        token,
        language,
        body: { services: [serviceToBook(choice)] },
        shape: shapes.booking,
      }),

    saleAddOptions: (token: Token, { direction, options, booking }: Options, language?: string) =>
      post<BookingRecord>(path`/Sale/${booking.bookingNumber}/addOptions`, {
        token,
        language,
        body: { direction, options },
        shape: shapes.booking,
      }),

    saleGetBooking: (
      token: Token,
      { bookingNumber, contactEmail }: BookingReference & { contactEmail?: string },
      language?: string,
    ) =>
      post<BookingRecord>(path`/Sale/${bookingNumber}/booking`, {
        token,
        language,
        body: { email: contactEmail },
        shape: shapes.booking,
      }),

    saleRefreshBooking: (
      token: Token,
      bookingNumber: string,
      vedereviroMatchingId?: string | null,
      language?: string,
    ) =>
      post<BookingRecord>(path`/Sale/${bookingNumber}/refreshBooking`, {
        token,
        language,
        body: { vedereviroMatchingId },
        shape: shapes.booking,
      }),

    saleCancelBooking: (token: Token, bookingNumber: string) =>
      remove<object>(path`/Sale/${bookingNumber}/provisional`, { token, shape: shapes.asSent }),

    saleGetTickets: (
      token: Token,
      { bookingNumber, email }: BookingReference & { email: string },
      language?: string,
    ) =>
      get<TicketsDetails>(path`/Sale/${bookingNumber}/${email}/getTickets`, {
        token,
        language,
        shape: shapes.tickets,
      }),
  };
}
