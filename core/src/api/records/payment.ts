import type { Day, OperationalError } from './basics';

export interface Voucher {
  code: string;
  type: 'Discount' | 'Voucher';
  amount?: number;
  remainingAmount?: number;
  expirationDate: Day;
  status: 'Available' | 'Recredited' | 'Used' | 'Expired' | 'Disabled' | 'Pending';
  statusMessage?: string;
  refundDate?: Day;
  refundableStatus: boolean;
  associatedBookingNumber?: string;
}

export interface RecreditResult {
  typeModal?: 'erreur' | 'emailSent' | 'refundKO' | 'info';
  titreModal: string;
  contenuModal: string;
  errorMessage?: string;
}

export interface PaymentResult {
  challenge: boolean;
  secureUrl?: string;
  error?: { message: string };
  isPending?: boolean; // set by the store alone: the bank has not decided yet
}

/** Comes with status 200, in place of the booking. */
export interface VoucherRefusal {
  error: OperationalError;
}

export interface RefundDetails {
  amount?: number;
  voucherCode: string | null;
  isAdditionalFeesRefund: boolean;
}

export interface PaymentMethod {
  code: string;
}

export interface AppPaymentInit {
  merchantId: string;
  publicKeyValue: string;
  serviceUrl: string;
  serviceVersion: string;
}
