import { Store } from '@zenta/core';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { identifyBuyer, useEmailState } from '#app/components/contact/contactStep';
import type { ContactFormValues } from '#app/components/contact/contactValues';
import { hasFailed } from '#app/components/requests/requestResult';
import { failureModalOf } from '#app/components/payment/paymentResult';
import type { FormApi } from '#app/DesignSystem';
import { useModalNavigation, useUntilInFront } from '#app/Hooks';

const { actions, selectors } = Store.AfterSale;

export function useContactsUpdate(isExchangeTunnel?: boolean) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();
  const { capAdresse, emailState } = useEmailState();
  const bookingStatus = useSelector(selectors.bookingStatusSelector);
  const optionsStatus = useSelector(selectors.allOptionsStatusSelector);
  const isLoading = bookingStatus === 'loading' || optionsStatus === 'loading';
  const leave = useLeaving(isLoading, isExchangeTunnel);

  function onSubmit(values: ContactFormValues, form: FormApi<ContactFormValues>) {
    dispatch(
      actions.updateBookingContacts({ ...values, capAdresse: capAdresse.current }, result => {
        if (hasFailed(result))
          return void untilInFront().then(() => modals.navigate(...failureModalOf(result, true)));

        leave();
        form.resetForm(values);
        emailState.setEmailTouched(false);
      }),
    );
    identifyBuyer(values.customer);
  }

  return { onSubmit, emailState, isLoading };
}

/** The next step waits for the options: their offer says which trains have a seat map. */
function useLeaving(isLoading: boolean, isExchangeTunnel?: boolean) {
  const { goToStepAfter } = usePathNavigation();
  const untilInFront = useUntilInFront();
  const [submissions, setSubmissions] = useState(0);
  const followed = useRef(0);

  useEffect(() => {
    if (isLoading || followed.current === submissions) return;
    followed.current = submissions;
    void untilInFront().then(() => goToStepAfter('contact', { isExchangeTunnel }));
  }, [submissions, isLoading, goToStepAfter, isExchangeTunnel, untilInFront]);

  return () => setSubmissions(count => count + 1);
}
