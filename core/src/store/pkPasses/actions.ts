import { createActionWithCallback } from '../actions';

/** One text for each pass. */
export const getPkPasses = createActionWithCallback<string[] | undefined>()(
  'pkPasses/fetch',
  (bookingNumber: string, email: string) => ({ payload: { bookingNumber, email } }),
);
