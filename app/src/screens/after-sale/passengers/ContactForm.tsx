import { Store, Validators } from '@zenta/core';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useBookedContacts, useContactStep } from '#app/components/contact/contactStep';
import type { ContactFormValues } from '#app/components/contact/contactValues';
import { getFormattedToday } from '#app/intl';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useScreenView } from '#app/tracking/screenViews';
import { useContactsUpdate } from './useContactsUpdate';

const { selectors } = Store.AfterSale;

export function ContactForm({ route: { params } }: AfterSalesScreenProps<'ContactForm'>) {
  const contacts = useBookedContacts(Store.AfterSale);
  const step = useContactStep(Store.AfterSale);
  const validate = useValidator(contacts);
  const { onSubmit, emailState, isLoading } = useContactsUpdate(params?.isExchangeTunnel);
  const rules = useSelector(selectors.bookingRulesSelector);
  const bookingPassengers = useSelector(selectors.bookingPassengersSelector);
  const expiryTimestamp = useSelector(selectors.bookingExpiryTimestampSelector);
  useScreenView({
    funnel_type: '',
    screen_class: '/after-sales/modify-ticket-subscriber',
    screen_name: 'after sales - modify ticket subscriber',
  });

  if (!contacts) return null;

  return (
    <ScreenContents.ContactForm
      {...step}
      {...emailState}
      isAfterSale
      formProps={{ initialValues: contacts, onSubmit }}
      validate={validate}
      isLoading={isLoading}
      changeInfoText={rules.isChangeInfoFree ? rules.changeInfoText : undefined}
      canUpdateContactForm={rules.canUpdateContactForm}
      bookingPassengers={bookingPassengers}
      expiryTimestamp={expiryTimestamp}
    />
  );
}

function useValidator(contacts?: ContactFormValues) {
  const counts = useSelector(selectors.bookingPassengersCountSelector);
  const displayValues = useSelector(Store.DisplayValues.selectors.displayValuesSelector);
  const dayOfTravel = useDayOfTravel();

  return useMemo(() => {
    const haveEmail = contacts?.passengers.adults.map(({ email }) => !!email);
    return Validators.contactInfo.validator(counts, dayOfTravel, displayValues, haveEmail);
  }, [contacts, counts, dayOfTravel, displayValues]);
}

/** The day on which the passengers' ages count. */
function useDayOfTravel() {
  const searched = useSelector(selectors.journeySearchParamsSelector);
  const bookedOf = useSelector(selectors.bookingParamsSelector);

  return (
    searched?.outboundDate ||
    bookedOf('outbound')?.outboundDate ||
    searched?.inboundDate ||
    bookedOf('inbound')?.inboundDate ||
    getFormattedToday()
  );
}
