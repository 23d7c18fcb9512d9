import { createActionWithCallback } from '../actions';

/** One text for each pass. */
export type PkPasses = string[];

export const getPkPasses = createActionWithCallback<PkPasses | undefined>()(
  'pkPasses/fetch',
  (bookingNumber: string, email: string) => ({ payload: { bookingNumber, email } }),
);
