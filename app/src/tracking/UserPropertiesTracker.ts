import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { setFirebaseUser } from './firebase';
import { setInitializationFlag, setPianoProperties } from './piano';
import { usePianoAnalytics } from './usePianoAnalytics';

export function UserPropertiesTracker() {
  usePianoAnalytics();
  useTrackableUserPropertiesEffect();
  return null;
}

export function useCustomerBirthYearSelector() {
  const ofAfterSale = useSelector(Store.AfterSale.selectors.customerBirthYearSelector);
  const ofSale = useSelector(Store.Sale.selectors.customerBirthYearSelector);
  return ofAfterSale ?? ofSale;
}

/** The services identify a traveller by a keyed hash of the e-mail, never by the address. */
export function useTrackableUserPropertiesEffect() {
  const isAuthenticated = useSelector(Store.User.selectors.isAuthenticatedSelector);
  const accountId = useSelector(Store.User.selectors.userHashedEmailSelector);
  const buyerId = useSelector(Store.Sale.selectors.sha256ContactEmailOfConfirmedBookingSelector);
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
