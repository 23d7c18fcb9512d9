import { Store, Utils } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ContactFormValues, Customer } from '../../../../components/contact/contactValues';
import { CAP_ADRESSE } from '../../../../components/contact/useEmailCheck';
import { nextSeatMap } from '../../../../components/seats/seatMapSteps';
import { useIsMounted } from '../../../../design-system/hooks/useIsMounted';
import type { FormApi } from '../../../../DesignSystem';
import { useEcommerceTracker, useModalNavigation, useSalesNavigation } from '../../../../Hooks';
import { pushMessaging } from '../../../../tracking/push/pushMessaging';

const { actions, selectors } = Store.Sale;

export function useContactsSubmit(funnelType?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();
  const isMounted = useIsMounted();
  const seatMap = nextSeatMap(useSelector(selectors.isSeatMapEnabledSelector));
  const [capAdresse, setCapAdressValue] = useState<string>(CAP_ADRESSE.unverified);
  const [emailTouched, setEmailTouched] = useState(false);

  const onSubmit = (values: ContactFormValues, form: FormApi<ContactFormValues>) =>
    dispatch(
      actions.updateBookingContacts({ ...values, capAdresse }, ({ error, cancelled }) => {
        // The traveller went back to the options without waiting.
        if (!isMounted()) return;
        if (error || cancelled) return modals.navigate('ErrorModal');

        track('saleContactForm', 'addAddressInfo');
        if (seatMap) sales.navigate(...seatMap);
        else sales.navigate('CartSummary', { funnelType });
        form.resetForm(values);
        setEmailTouched(false);
        identifyBuyer(values.customer);
      }),
    );

  return { onSubmit, emailState: { emailTouched, setEmailTouched, setCapAdressValue } };
}

function identifyBuyer({ email, firstName }: Customer) {
  if (email) pushMessaging.identifyUser(Utils.hash(email), firstName);
  else pushMessaging.setFirstName(firstName);
}
