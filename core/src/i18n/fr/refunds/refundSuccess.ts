/**
 * Confirms a refund request, with separate texts for a voucher and for fees; the voucher text is a
 * list of two paragraphs, the fees text a plain string.
 */
export const refundSuccess = {
  title: 'Votre demande est enregistrée',
  voucher: {
    content: [
      "Votre bon d'achat vous sera remboursé sous quelques jours.",
      'Il ne peut plus être utilisé pour réserver.',
    ],
  },
  additionalFees: { content: 'Vos frais vous seront remboursés sous quelques jours.' },
} as const;
