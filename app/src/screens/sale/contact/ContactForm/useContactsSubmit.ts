import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { identifyBuyer, useEmailState } from '#app/components/contact/contactStep';
import type { ContactFormValues } from '#app/components/contact/contactValues';
import { failureModalOf } from '#app/components/payment/paymentResult';
import { hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { nextSeatMap } from '#app/components/seats/seatMapSteps';
import type { FormApi } from '#app/DesignSystem';
import { useModalNavigation, useSalesNavigation } from '#app/Hooks';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';

const { actions, selectors } = Store.Sale;

export function useContactsSubmit(funnelType?: string) {
  const request = useRequest();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();
  const seatMap = nextSeatMap(useSelector(selectors.isSeatMapEnabledSelector));
  const { capAdresse, emailState } = useEmailState();

  async function onSubmit(values: ContactFormValues, form: FormApi<ContactFormValues>) {
    const contacts = { ...values, capAdresse: capAdresse.current };
    const result = await request(done => actions.updateBookingContacts(contacts, done));
    if (hasFailed(result)) return modals.navigate(...failureModalOf(result, false));

    track('saleContactForm', 'addAddressInfo');
    if (seatMap) sales.navigate(...seatMap);
    else sales.navigate('CartSummary', { funnelType });
    form.resetForm(values);
    emailState.setEmailTouched(false);
    identifyBuyer(values.customer);
  }

  return { onSubmit, emailState };
}
