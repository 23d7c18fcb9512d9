import { useEffect, useEffectEvent, useState } from 'react';
import type { FormConfig } from '#app/design-system/form/createForm';
import { useForm } from '#app/design-system/form/Form';
import type { FormErrors } from '#app/design-system/form/formState';
import { type EmailStatus, withEmailStatus } from './contactErrors';
import { type ContactFormValues, withBuyerInOwnRow } from './contactValues';

export type ContactFormOptions = {
  formProps: FormConfig<ContactFormValues>;
  /** The rules for the values. With them, the e-mail check must pass as well. */
  validate?(values: ContactFormValues): FormErrors | undefined;
  /** Called with the form's values when it unmounts. */
  onLeave?(values: ContactFormValues): void;
};

export function useContactForm({ formProps, validate, onLeave }: ContactFormOptions) {
  const [emailStatus, setEmailStatus] = useState<EmailStatus>('VALID');
  const form = useForm<ContactFormValues>({
    ...formProps,
    derive: withBuyerInOwnRow,
    ...(validate && { validate: values => withEmailStatus(validate(values), emailStatus, values) }),
  });

  useEffect(() => void form.validate(), [form, emailStatus]);

  const leave = useEffectEvent(() => onLeave?.(form.getState().values));
  useEffect(() => () => leave(), []);

  return { form, emailStatus, setEmailStatus };
}
