import type { BookingRecord, OperationalError } from '../../../api/records';
import type { ApiResponse, SalesBackApi } from '../../../api/types';
import { bookingOf } from '../../bookingAnswer';
import { RequestFailure } from '../../failure';
import type { Desk } from './desk';
import { sendChange, unlessMade } from './lostAnswers';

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

export function withVoucher(desk: Desk, add: Add, change: Change) {
  function* send() {
    const answer = yield* sendChange(desk, (token, language) => add(token, change, language));
    if (answer.ok && answer.data?.error) throw new RefusedVoucher(answer.data.error);
    return bookingOf(answer as ApiResponse<BookingRecord>);
  }
  return unlessMade(desk, change.booking, booking => holds(booking, change.voucherCode), send());
}

export function withoutVoucher(desk: Desk, remove: Remove, change: Change) {
  function* send() {
    return bookingOf(yield* sendChange(desk, (token, language) => remove(token, change, language)));
  }
  return unlessMade(desk, change.booking, booking => !holds(booking, change.voucherCode), send());
}
