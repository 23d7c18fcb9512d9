import { type CommonTypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { identifyBuyer, useEmailState } from '#app/components/contact/contactStep';
import type { ContactFormValues } from '#app/components/contact/contactValues';
import { hasFailed } from '#app/components/failures/requestResult';
import { nextSeatMap } from '#app/components/seats/seatMapSteps';
import type { FormApi } from '#app/DesignSystem';
import { useModalNavigation, useSalesNavigation, useUntilInFront } from '#app/Hooks';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';

const { actions, selectors } = Store.Sale;

export function useContactsSubmit(funnelType?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();
  const untilInFront = useUntilInFront();
  const seatMap = nextSeatMap(useSelector(selectors.isSeatMapEnabledSelector));
  const { capAdresse, emailState } = useEmailState();

  function onSubmit(values: ContactFormValues, form: FormApi<ContactFormValues>) {
    const goOn = async (result: CommonTypes.CompletionResult) => {
      await untilInFront();
      if (hasFailed(result)) return modals.navigate('ErrorModal');

      track('saleContactForm', 'addAddressInfo');
      if (seatMap) sales.navigate(...seatMap);
      else sales.navigate('CartSummary', { funnelType });
      form.resetForm(values);
      emailState.setEmailTouched(false);
      identifyBuyer(values.customer);
    };
    dispatch(actions.updateBookingContacts({ ...values, capAdresse: capAdresse.current }, goOn));
  }

  return { onSubmit, emailState };
}
