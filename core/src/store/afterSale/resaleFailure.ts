const RESALE_NOT_CONFIRMED = 16401;

/** For a booking that was bought from another traveller and could not be confirmed. */
export const resaleFailureOf = (code?: number) =>
  code === RESALE_NOT_CONFIRMED ? 'VEDEREVIRO_BOOKING_CONFIRMATION_FAILED' : undefined;
