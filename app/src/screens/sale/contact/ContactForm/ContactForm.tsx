import { Store, Validators } from '@zenta/core';
import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useCreateAccount } from '#app/components/account/useCreateAccount';
import { ContactForm as Body } from '#app/ScreenContents';
import { useBookedContacts, useContactStep } from '#app/components/contact/contactStep';
import type { ContactFormValues } from '#app/components/contact/contactValues';
import { useInsteadOfBack, useSalesNavigation, useUserNavigation } from '#app/Hooks';
import type { SalesScreenProps } from '#app/routes';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';
import { useContactDraft } from '../contactDraft';
import { withTyped } from './withTyped';
import { useContactsSubmit } from './useContactsSubmit';

const { selectors } = Store.Sale;

export function ContactForm({ route }: SalesScreenProps<'ContactForm'>) {
  const { funnelType } = route.params ?? {};
  const track = useEcommerceTracker();
  const contacts = useBookedContacts(Store.Sale);
  useBackToOptions(funnelType);

  useEffect(() => track('saleContactForm', 'beginCheckout'), [track]);

  return contacts ? <SaleContacts contacts={contacts} funnelType={funnelType} /> : null;
}

function SaleContacts({
  contacts,
  funnelType,
}: {
  contacts: ContactFormValues;
  funnelType?: string;
}) {
  const draft = useContactDraft();
  const typed = draft?.read();
  const step = useContactStep(Store.Sale);
  const validate = useValidator();
  const { onSubmit, emailState } = useContactsSubmit(funnelType);
  const [initialValues] = useState<ContactFormValues>(() =>
    Validators.contactInfo.sanitizeValidationParams(
      typed ? withTyped(contacts, typed) : contacts,
      step.emergencyRequirements,
    ),
  );

  return (
    <Body
      {...step}
      {...emailState}
      formProps={{ initialValues, onSubmit }}
      validate={validate}
      knownCustomer={contacts.customer}
      onLeave={draft?.keep}
      bookingPassengers={[...initialValues.passengers.adults, ...initialValues.passengers.children]}
      loginInviteCallbacks={useLoginInvite(funnelType)}
      isLoading={useSelector(selectors.bookingStatusSelector) === 'loading'}
    />
  );
}

function useValidator() {
  const counts = useSelector(selectors.passengersCountSelector);
  const dayOfTravel = useSelector(selectors.bookingParamsSelector).outboundDate;
  const displayValues = useSelector(Store.DisplayValues.selectors.displayValuesSelector);

  return useMemo(
    () => Validators.contactInfo.validator(counts, dayOfTravel, displayValues),
    [counts, dayOfTravel, displayValues],
  );
}

function useLoginInvite(funnelType?: string) {
  const user = useUserNavigation();

  return {
    onLogin: () => user.navigate('CheckMailVarnConnect', { funnelType, fromInviteToConnect: true }),
    onSignUp: useCreateAccount('ErrorModal'),
  };
}

/** Back leads to the last options step, whatever lies between: a login may have left its pages. */
function useBackToOptions(funnelType?: string) {
  const sales = useSalesNavigation();
  const isOneWay = useSelector(selectors.cartRecapSelector).direction === 'outbound';
  const direction = isOneWay ? 'outbound' : 'inbound';

  useInsteadOfBack(() =>
    sales.navigate('OptionsSelection', { direction, trackingSubKey: direction, funnelType }),
  );
}
