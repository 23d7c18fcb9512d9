export const APPLE_PAY_NETWORKS = ['VISA', 'MASTERCARD', 'CB'] as const;
