import type { FormConfig } from '#app/design-system/form/createForm';
import { useForm } from '#app/design-system/form/Form';

/** The props that a screen passes to each account form. */
export type AccountFormProps<Values> = {
  handleValidate: FormConfig<Values>['validate'];
  /** Gets valid values only. */
  handleSubmit(values: Values, resetForm: () => void): void;
  submitting?: boolean;
  /** New initial values leave the fields that the customer has changed. */
  keepsChanges?: boolean;
};

export function useAccountForm<Values>(initialValues: Values, props: AccountFormProps<Values>) {
  return useForm({
    initialValues,
    followsInitialValues: true,
    keepsChanges: props.keepsChanges,
    validate: props.handleValidate,
    onSubmit(values, form) {
      // The return key still submits while the button is busy.
      if (!props.submitting) props.handleSubmit(values, () => form.resetForm());
    },
  });
}
