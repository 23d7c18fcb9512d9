/**
 * Words a failed refund request; content is a list, even with its single paragraph.
 */
export const refundFailure = {
  title: 'Votre demande a échoué',
  content: ['Nous vous invitons à renouveler votre demande.'],
} as const;
