import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import type { ContactFormValues } from '../../../../components/contact/contactValues';
import { identifyBuyer, useEmailState } from '../../../../components/contact/contactStep';
import { hasFailed } from '../../../../components/failures/requestResult';
import { nextSeatMap } from '../../../../components/seats/seatMapSteps';
import { useIsMounted } from '../../../../design-system/hooks/useIsMounted';
import type { FormApi } from '../../../../DesignSystem';
import { useEcommerceTracker, useModalNavigation, useSalesNavigation } from '../../../../Hooks';

const { actions, selectors } = Store.Sale;

export function useContactsSubmit(funnelType?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();
  const isMounted = useIsMounted();
  const seatMap = nextSeatMap(useSelector(selectors.isSeatMapEnabledSelector));
  const { capAdresse, emailState } = useEmailState();

  const onSubmit = (values: ContactFormValues, form: FormApi<ContactFormValues>) =>
    dispatch(
      actions.updateBookingContacts({ ...values, capAdresse }, result => {
        // The traveller went back to the options without waiting.
        if (!isMounted()) return;
        if (hasFailed(result)) return modals.navigate('ErrorModal');

        track('saleContactForm', 'addAddressInfo');
        if (seatMap) sales.navigate(...seatMap);
        else sales.navigate('CartSummary', { funnelType });
        form.resetForm(values);
        emailState.setEmailTouched(false);
        identifyBuyer(values.customer);
      }),
    );

  return { onSubmit, emailState };
}
