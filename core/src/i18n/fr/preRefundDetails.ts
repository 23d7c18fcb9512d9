/**
 * Introduces the refund amount and announces the page where the customer says where to send it.
 */
export const preRefundDetails = {
  header: 'Remboursement',
  title: 'Le montant qui vous revient',
  content: 'Continuez pour indiquer, sur une page sécurisée, où recevoir votre remboursement.',
} as const;
