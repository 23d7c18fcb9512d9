export const APPLE_PAY_NETWORKS = ['VISA', 'MASTERCARD', 'CB'] as const;

/** How a payment or a confirmation can fail without a refusal. */
export const FAILURES = {
  /** Nothing was taken: the traveller can try again. */
  NOT_TAKEN: 'NOT_TAKEN',
  /** The same, because the back end has dropped the change that was to be paid. */
  CHANGE_EXPIRED: 'CHANGE_EXPIRED',
  /** The same, because the booking holds something else than the traveller was shown. */
  CART_CHANGED: 'CART_CHANGED',
  /** The same, because a sale that was not paid in time no longer exists. */
  SEATS_GONE: 'SEATS_GONE',
  /** Nobody can tell whether it was taken. Screens treat this as a lost connection. */
  UNKNOWN: 'NETWORK_ERROR',
} as const;
