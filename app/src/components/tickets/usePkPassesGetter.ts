import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/requests/requestResult';

export type PkPassesGetter = () => Promise<unknown>;

/** Returns the getter of a booking's wallet passes. There is none without its number and e-mail. */
export function usePkPassesGetter(
  bookingNumber?: string,
  email?: string,
): PkPassesGetter | undefined {
  const dispatch = useDispatch();
  if (!bookingNumber || !email) return undefined;

  return () =>
    new Promise((resolve, reject) => {
      dispatch(
        Store.PkPasses.actions.getPkPasses(bookingNumber, email, result =>
          hasFailed(result)
            ? reject(new Error('pkpass request failed or cancelled'))
            : resolve(result.data),
        ),
      );
    });
}
