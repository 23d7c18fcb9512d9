import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { setFirebaseUser } from './firebase';
import { setInitializationFlag, setPianoProperties } from './piano';
import { usePianoAnalytics } from './usePianoAnalytics';
import { useReading } from './useReading';

export function UserPropertiesTracker() {
  usePianoAnalytics();
  useTrackableUserPropertiesEffect();
  return null;
}

export function useCustomerBirthYearSelector() {
  const ofAfterSale = useReading(Store.AfterSale.selectors.customerBirthYearSelector);
  const ofSale = useReading(Store.Sale.selectors.customerBirthYearSelector);
  return ofAfterSale ?? ofSale ?? null;
}

/** The services identify a traveller by a keyed hash of the e-mail, never by the address. */
export function useTrackableUserPropertiesEffect() {
  const isAuthenticated = useReading(Store.User.selectors.isAuthenticatedSelector);
  const accountId = useReading(Store.User.selectors.userHashedEmailSelector);
  const buyerId = useReading(Store.Sale.selectors.sha256ContactEmailOfConfirmedBookingSelector);
  const user_birth_year = useCustomerBirthYearSelector();

  const user_status = isAuthenticated ? 'logged in' : 'not logged in';
  const user_id = (isAuthenticated && accountId) || '';
  const user_email = accountId || buyerId || '';

  useEffect(() => {
    setFirebaseUser(user_email, { user_status, user_email, user_birth_year });
  }, [user_status, user_email, user_birth_year]);

  useEffect(() => {
    setPianoProperties({ user_status, user_id, user_email });
    setInitializationFlag('userProperties');
  }, [user_status, user_id, user_email]);
}
