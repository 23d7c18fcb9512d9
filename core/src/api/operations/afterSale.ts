import { path } from '#core/api/address';
import type {
  BookingReference,
  OptionChange,
  ProductsQuery,
  SearchedPassenger,
} from '#core/api/bodies';
import type {
  BookingAndTickets,
  BookingRecord,
  Day,
  Direction,
  Instant,
  NotificationInfo,
  Option,
  ProductSearchResponse,
  RecreditResult,
  RefundDetails,
  Service,
  ServiceInfo,
  TicketsDetails,
  Token,
  Voucher,
} from '#core/api/records';
import * as shapes from '#core/api/shapes';
import { bookingChanges } from './bookingChanges';
import type { Requests } from './requests';

type Upgrade = { services: Pick<Service, 'id'>[]; passengers: SearchedPassenger[] };
type Rebook = {
  services: Partial<Service>[];
  passengers: SearchedPassenger[];
  options?: Option[];
  upgrade?: boolean;
  herited?: boolean;
  partialRebookSegmentServiceIdentifier?: string;
};
type Options = {
  direction: Direction;
  options: OptionChange[];
  upgradeOptionSelected?: boolean;
  isExchangeTunnel?: boolean;
  booking: BookingReference;
};
type MorePassengers = {
  booking: BookingReference;
  pets: number;
  children: number;
  nbBabies: number;
};
type Assistances = { booking: BookingReference; services: Partial<Service>[] };
export type LostTicket = { origin: string; destination: string; email: string; departureDate: Day };
export type RefundForm = { token: string; callbackUrlError: string; callbackUrlSuccess: string };
type KeptBookings = {
  bearerToken: Token;
  bookings: { bookingNumber: string; email?: string; lastModified?: Instant }[];
};

/** In an exchange the traveller chooses totals, while the back end takes additions. */
const addedOf = (option: OptionChange) => ({
  ...option,
  quantity: option.quantity - (option.minQuantity ?? 0),
});

export function afterSaleOperations(requests: Requests) {
  const { get, post, remove, send, readBooking, sendBooking } = requests;
  const changes = bookingChanges(requests, 'AfterSale');

  return {
    afterSaleConfirmBooking: changes.confirm,
    afterSaleUpdateContacts: changes.updateContacts,
    afterSaleUpdateOptins: changes.updateOptins,
    afterSaleAddVoucher: changes.addVoucher,
    afterSaleDeleteVoucher: changes.deleteVoucher,
    afterSaleGetBooking: readBooking<BookingRecord>(
      '/AfterSale/{bookingNumber}/booking',
      shapes.booking,
    ),
    afterSaleGetBookingWithoutRevert: readBooking<BookingRecord>(
      '/AfterSale/{bookingNumber}/bookingWithoutRevert',
      shapes.booking,
    ),
    afterSaleGetVouchers: readBooking<Voucher[]>(
      '/AfterSale/{bookingNumber}/getVouchers',
      shapes.vouchers,
    ),
    afterSaleGetTickets: readBooking<TicketsDetails>(
      '/AfterSale/{bookingNumber}/getTickets',
      shapes.tickets,
    ),
    afterSaleProductSearch: sendBooking<ProductsQuery, ProductSearchResponse>(
      '/AfterSale/{bookingNumber}/productsearch',
      shapes.offeredOptions,
    ),
    afterSaleRebookBooking: sendBooking<Rebook, BookingRecord>(
      '/AfterSale/{bookingNumber}/rebook',
      shapes.booking,
    ),
    afterSaleUpgradeBooking: sendBooking<Upgrade, BookingRecord>(
      '/AfterSale/{bookingNumber}/upgrade',
      shapes.booking,
    ),
    afterSaleCancelJourneysBooking: sendBooking<{ segments: string[] }, BookingRecord>(
      '/AfterSale/{bookingNumber}/cancelJourneys',
      shapes.booking,
    ),
    afterSaleGetRefundFormLink: send<RefundForm, { url: string }>(
      '/AfterSale/getRefundFormLink',
      shapes.asSent,
    ),
    resendTicket: send<LostTicket, void>('/AfterSale/resendticket', shapes.asSent),

    getNotificationInfo: (token?: Token) =>
      get<NotificationInfo>('/AfterSale/notificationInfo', { token, shape: shapes.asSent }),

    afterSaleRevertBooking: (token: Token, bookingNumber: string, language?: string) =>
      remove<BookingRecord>(path`/AfterSale/${bookingNumber}/revert`, {
        token,
        language,
        shape: shapes.booking,
      }),

    afterAddBookingPassengers: (
      token: Token,
      { booking, pets, children, nbBabies }: MorePassengers,
      language?: string,
    ) =>
      post<BookingRecord>(path`/AfterSale/${booking.bookingNumber}/addPassengers`, {
        token,
        language,
        body: { nbAnimals: pets, nbBabies, nbChildren: children },
        shape: shapes.booking,
      }),

    afterSaleAddAssistances: (
      token: Token,
      { services, booking }: Assistances,
      language?: string,
    ) =>
      post<BookingRecord>(path`/AfterSale/${booking.bookingNumber}/addAssistances`, {
        token,
        language,
        body: { services },
        shape: shapes.booking,
      }),

    afterSaleAddOptions: (token: Token, choice: Options, language?: string) => {
      const { booking, direction, options, upgradeOptionSelected, isExchangeTunnel } = choice;
      const body = isExchangeTunnel
        ? { direction, options: options.map(addedOf) }
        : { direction, options, upgrade: upgradeOptionSelected };
      return post<BookingRecord>(path`/AfterSale/${booking.bookingNumber}/addOptions`, {
        token,
        language,
        body,
        shape: shapes.booking,
      });
    },

    afterSaleGetServiceInfo: (
      token: Token,
      bookingNumber: string,
      direction: Direction,
      language?: string,
    ) =>
      post<ServiceInfo[]>(path`/AfterSale/${bookingNumber}/GetServiceInfo`, {
        token,
        language,
        body: { direction },
        shape: shapes.runningTrains,
      }),

    afterSaleGetBookingsAndTickets: (
      language: string | undefined,
      { bearerToken, bookings }: KeptBookings,
    ) =>
      post<BookingAndTickets[]>('/AfterSale/getBookingsAndTickets', {
        token: bearerToken,
        language,
        body: bookings,
        shape: shapes.bookingsAndTickets,
      }),

    refundVoucher: (
      token: Token,
      language: string | undefined,
      bookingNumber: string,
      voucherCode: string,
    ) =>
      post<RecreditResult>(path`/AfterSale/${bookingNumber}/refundVoucher/${voucherCode}`, {
        token,
        language,
        shape: shapes.asSent,
      }),

    afterSaleGetPreRefundDetails: (token: Token, refundToken: string, language?: string) =>
      get<RefundDetails | RecreditResult>('/AfterSale/refundDetails', {
        token,
        language,
        query: { token: refundToken },
        shape: shapes.asSent,
      }),

    afterSaleRefundVoucherPayment: (
      code: string,
      body: { token: string; encryptedData: string },
      language?: string,
    ) =>
      post<object>(path`/AfterSale/refundVoucherPayment/${code}`, {
        language,
        body,
        shape: shapes.asSent,
      }),
  };
}
