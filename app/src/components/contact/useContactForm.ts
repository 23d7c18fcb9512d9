import { useEffect, useEffectEvent, useState } from 'react';
import type { FormApi, FormConfig } from '../../design-system/form/createForm';
import { useForm } from '../../design-system/form/Form';
import type { FormErrors } from '../../design-system/form/formState';
import { type EmailStatus, withEmailStatus } from './contactErrors';
import { asCustomerRow, type ContactFormValues } from './contactValues';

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
    ...(validate && { validate: values => withEmailStatus(validate(values), emailStatus, values) }),
  });

  useEffect(() => void form.validate(), [form, emailStatus]);
  useEffect(() => copyBuyerToOwnRow(form), [form]);

  const leave = useEffectEvent(() => onLeave?.(form.getState().values));
  useEffect(() => () => leave(), []);

  return { form, emailStatus, setEmailStatus };
}

/** Not an effect of the row, which would render the form twice at each keystroke. */
function copyBuyerToOwnRow(form: FormApi<ContactFormValues>) {
  let copied = form.getState().values.customer;

  return form.subscribe(() => {
    const { values, initialValues } = form.getState();
    if (values.customer === copied) return;

    copied = values.customer;
    if (values === initialValues) return;
    values.passengers.adults.forEach((row, index) => {
      if (row.isCustomer)
        form.setFieldValue(`passengers.adults.${index}`, asCustomerRow(row, copied));
    });
  });
}
