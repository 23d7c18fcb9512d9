import type { APITypes } from '@zenta/core';

/** Thrown to end a request with an error record. Nothing that the request has changed is kept. */
export class Refusal extends Error {
  readonly record: APITypes.OperationalError;

  constructor(
    readonly status: number,
    message: string,
    more: Partial<APITypes.OperationalError> = {},
  ) {
    super(message);
    this.record = { code: status, message, ...more };
  }
}

/** A refusal with a body that is no error record. It goes out as it is. */
export class OddRefusal extends Error {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {
    super(`Refused with ${status}`);
  }
}

/** For the end of a look-up: `bookings.get(number) ?? refuse(404, 'Unknown booking')`. */
export function refuse(...refusal: ConstructorParameters<typeof Refusal>): never {
  throw new Refusal(...refusal);
}

/** Where an operation puts the record of a refusal: the app looks for it in one place only. */
export const refusalForms = {
  record: ({ status, record }: Refusal) => ({ status, body: record }),
  booking: ({ status, record }: Refusal) => ({ status, body: { error: record } }),
  voucher: ({ record }: Refusal) => ({
    status: 200,
    body: { error: record } satisfies APITypes.VoucherRefusal,
  }),
  payment: ({ status, message }: Refusal) => ({
    status: status === 409 ? status : 200,
    body: { challenge: false, error: { message } } satisfies APITypes.PaymentResult,
  }),
  invoice: ({ message }: Refusal) => ({ status: 400, body: { detail: message } }),
};
