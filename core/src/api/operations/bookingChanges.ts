import { path } from '#core/api/address';
import type { BookingReference, Contacts, Optins } from '#core/api/bodies';
import type { BookingRecord, Token, VoucherRefusal } from '#core/api/records';
import * as shapes from '#core/api/shapes';
import type { Requests } from './requests';

type VoucherChange = { booking: BookingReference; voucherCode: string };

/** The booking changes that are the same in the sale and the after-sale. */
export const bookingChanges = (
  { post, remove, readBooking, sendBooking }: Requests,
  area: 'Sale' | 'AfterSale',
) => ({
  confirm: readBooking<BookingRecord>(`/${area}/{bookingNumber}/confirm`, shapes.booking),
  updateOptins: sendBooking<Optins, BookingRecord>(
    `/${area}/{bookingNumber}/updateOptins`,
    shapes.booking,
  ),

  updateContacts: (token: Token, { booking }: { booking: Contacts }, language?: string) => {
    const { bookingNumber, passengers, customer, capAdresse } = booking;
    return post<BookingRecord>(path`/${area}/${bookingNumber}/updatecontacts`, {
      token,
      language,
      body: { passengers, customer, capAdresse },
      shape: shapes.booking,
    });
  },

  addVoucher: (token: Token, { booking, voucherCode }: VoucherChange, language?: string) =>
    post<BookingRecord | VoucherRefusal>(path`/${area}/${booking.bookingNumber}/addvoucher`, {
      token,
      language,
      body: { voucherCode },
      shape: shapes.booking,
    }),

  deleteVoucher: (token: Token, { booking, voucherCode }: VoucherChange, language?: string) =>
    remove<BookingRecord>(path`/${area}/${booking.bookingNumber}/deletevoucher`, {
      token,
      language,
      body: { voucherCode },
      shape: shapes.booking,
    }),
});
