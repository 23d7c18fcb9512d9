import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FormConfig } from '#app/design-system/form/createForm';
import { useForm } from '#app/design-system/form/Form';
import type { FormErrors } from '#app/design-system/form/formState';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { type EmailStatus, withEmailStatus } from './contactErrors';
import {
  type ContactFormValues,
  type Customer,
  withBlanksFilled,
  withBuyerInOwnRow,
} from './contactValues';
import { useEmailCheck } from './useEmailCheck';

export type ContactFormOptions = {
  formProps: FormConfig<ContactFormValues>;
  /** The rules for the values. With them, the e-mail check must pass as well. */
  validate?(values: ContactFormValues): FormErrors | undefined;
  userIsAuthenticated?: boolean;
  /** What the booking and the account know of the buyer by now. */
  knownCustomer?: Customer;
  /** Called with the form's values when it unmounts. */
  onLeave?(values: ContactFormValues): void;
  /** Gets the `CAP_ADRESSE` value that says whether the e-mail address has passed its check. */
  setCapAdressValue?(value: string): void;
};

export function useContactForm(options: ContactFormOptions) {
  const { formProps, validate, onLeave, setCapAdressValue } = options;
  const { userIsAuthenticated, knownCustomer } = options;
  // A record, so that each report counts, also one that repeats the status before.
  const [email, setEmail] = useState<{ status: EmailStatus }>({ status: 'VALID' });
  /** Submitted before their address had passed its check. */
  const waitingValues = useRef<ContactFormValues>(undefined);

  const form = useForm<ContactFormValues>({
    ...formProps,
    derive: withBuyerInOwnRow,
    ...(validate && {
      validate(values) {
        const status = emailCheck.isDue(values) ? 'VALID' : email.status;
        return withEmailStatus(validate(values), status, values);
      },
    }),
    onSubmit(values, submitted) {
      // A press on the button leaves the field only after it has submitted the form.
      const isDue = emailCheck.isDue(values);
      if (!isDue && !emailCheck.isRunning()) return formProps.onSubmit?.(values, submitted);

      waitingValues.current = values;
      if (isDue) emailCheck.check();
    },
  });
  const emailCheck = useEmailCheck(form, {
    updateMailAdressCheckStatus: status => setEmail({ status }),
    setCapAdressValue,
  });

  useEffect(() => {
    void form.validate();
    if (email.status === 'LOADING') return;
    const isWaiting = waitingValues.current === form.getState().values;
    waitingValues.current = undefined;
    if (isWaiting) void form.submit();
  }, [form, email]);

  useEffectOnChange(userIsAuthenticated, () => {
    const { customer } = form.getState().values;
    if (knownCustomer) form.setFieldValue('customer', withBlanksFilled(customer, knownCustomer));
  });

  const leave = useEffectEvent(() => onLeave?.(form.getState().values));
  useEffect(() => () => leave(), []);

  return { form, emailCheck };
}
