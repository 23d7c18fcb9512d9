import type { RecreditResult } from '../../../api/records';

export function getIconNameByRefundModalType(typeModal: RecreditResult['typeModal']) {
  if (typeModal === 'erreur' || typeModal === 'refundKO') return 'cardFail48';
  return typeModal === 'emailSent' ? 'mail48' : 'cardPending48';
}

export interface RefundDetailsModal extends RecreditResult {
  iconNameModal: ReturnType<typeof getIconNameByRefundModalType>;
}

/** A body with a message to show in place of the amount. It may come with any status. */
export const describesModal = (body: unknown): body is RecreditResult =>
  typeof body === 'object' && body !== null && 'typeModal' in body && !!body.typeModal;
