// What the contact screens of a sale and of a change have in common.
import { useIsFocused } from '@react-navigation/native';
import { Store, Utils } from '@zenta/core';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { pushMessaging } from '#app/tracking/push/pushMessaging';
import type { Customer } from './contactValues';
import { CAP_ADRESSE } from './useEmailCheck';

const { DisplayValues, FamilyCardInfo, User } = Store;

export function useBookedContacts({ selectors }: SaleOrAfterSale) {
  const contacts = useSelector(selectors.contactFormSelector);
  // The booking is expected to be cleared while the modal that ends a sale is open.
  const isMissing = useIsFocused() && !contacts;

  useEffect(() => {
    if (isMissing) console.warn('Contacts infos and/or booking must be defined');
  }, [isMissing]);

  return contacts;
}

export function useContactStep({ selectors }: SaleOrAfterSale) {
  const cartRecap = useSelector(selectors.cartRecapSelector);

  return {
    cartRecap,
    bookingBabyCount: useSelector(selectors.bookingBabyCountSelector),
    emergencyRequirements: useSelector(DisplayValues.selectors.displayValuesSelector),
    codes: useSelector(FamilyCardInfo.selectors.communityCodesSelector),
    userIsAuthenticated: !!useSelector(User.selectors.isAuthenticatedSelector),
    favouritePassengers: useSelector(
      User.selectors.userPassengersSelector(cartRecap.outbound?.date ?? ''),
    ),
  };
}

/** `emailState` goes to the form, and `capAdresse` to the back end with its values. */
export function useEmailState() {
  const capAdresse = useRef<string>(CAP_ADRESSE.unverified);
  const [setCapAdressValue] = useState(() => (value: string) => void (capAdresse.current = value));
  const [emailTouched, setEmailTouched] = useState(false);

  return { capAdresse, emailState: { emailTouched, setEmailTouched, setCapAdressValue } };
}

export function identifyBuyer({ email, firstName }: Customer) {
  if (email) pushMessaging.identifyUser(Utils.hash(email), firstName);
  else pushMessaging.setFirstName(firstName);
}
