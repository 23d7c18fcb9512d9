/**
 * Announces the refund amount, then the step where the customer says where the money should go.
 */
export const preRefundDetails = {
  header: 'Remboursement',
  title: 'Montant de votre remboursement',
  content: 'Continuez pour indiquer, sur une page sécurisée, où recevoir votre remboursement.',
} as const;
