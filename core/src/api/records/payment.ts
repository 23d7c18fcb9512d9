import type { Day } from './basics';

export interface Voucher {
  code: string;
  type: 'Discount' | 'Voucher';
  amount: number;
  remainingAmount: number;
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
} // challenge is never absent
