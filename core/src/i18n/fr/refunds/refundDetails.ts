/**
 * Titles the view where the customer checks the refunded amount before going on.
 */
export const refundDetails = {
  title: 'Votre remboursement',
  subtitle: 'Vérifiez le montant avant de continuer',
  amount: 'Montant remboursé',
  documentTitle: 'Remboursement - ZENTA',
} as const;
