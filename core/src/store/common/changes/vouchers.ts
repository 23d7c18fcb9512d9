import type { BookingRecord, OperationalError } from '#core/api/records';
import type { ApiResponse, SalesBackApi } from '#core/api/types';
import { bookingOf } from '#core/store/bookingResponse';
import { RequestFailure } from '#core/store/failure';
import type { BookingGateway } from './gateway';
import { sendChange, unlessMade } from './lostResponses';

/** The slice stores the whole record, so that the cart can show the back end's message. */
export class RefusedVoucher extends RequestFailure {
  constructor(readonly record: OperationalError) {
    super(record.message);
  }
}

export const voucherRefusalOf = (failure: unknown) =>
  failure instanceof RefusedVoucher ? failure.record : undefined;

type Add = SalesBackApi['saleAddVoucher'];
type Remove = SalesBackApi['saleDeleteVoucher'];
type Change = { booking: BookingRecord; voucherCode: string };

const holds = ({ vouchers }: BookingRecord, typed: string) =>
  !!vouchers?.some(({ code }) => code.toUpperCase() === typed.trim().toUpperCase());

export function withVoucher(gateway: BookingGateway, add: Add, change: Change) {
  function* send() {
    const response = yield* sendChange(gateway, (token, language) => add(token, change, language));
    if (response.ok && response.data?.error) throw new RefusedVoucher(response.data.error);
    return bookingOf(response as ApiResponse<BookingRecord>);
  }
  return unlessMade(gateway, change.booking, booking => holds(booking, change.voucherCode), send());
}

export function withoutVoucher(gateway: BookingGateway, remove: Remove, change: Change) {
  function* send() {
    return bookingOf(
      yield* sendChange(gateway, (token, language) => remove(token, change, language)),
    );
  }
  return unlessMade(
    gateway,
    change.booking,
    booking => !holds(booking, change.voucherCode),
    send(),
  );
}
