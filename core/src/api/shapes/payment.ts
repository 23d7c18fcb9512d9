import type { PaymentMethod, Voucher } from '#core/api/records';
import { amount, listResponse, optional, record, text, texts } from './shape';

export const vouchers = listResponse(
  record<Voucher>({
    code: text,
    type: text,
    amount,
    remainingAmount: amount,
    expirationDate: text,
    status: text,
  }),
);

export const cardBrands = optional(record<{ cardBrands: string[] }>({ cardBrands: texts }));
export const paymentMethods = listResponse(record<PaymentMethod>({ code: text }));
