import { errorAt, type FormErrors } from '#app/design-system/form/formState';
import { withValueAt } from '#app/design-system/form/paths';
import type { ContactFormValues } from './contactValues';

export type EmailStatus = 'VALID' | 'LOADING' | 'INVALID';

const EMAIL = 'customer.email';

/** Adds what the back end's check says of the buyer's address to what the validator has found. */
export function withEmailStatus(
  errors: FormErrors | undefined,
  status: EmailStatus,
  values: ContactFormValues,
) {
  if (!errors && status === 'VALID') return undefined;

  const found = errors ?? {};
  const emailError =
    errorAt(found, EMAIL) ??
    (status === 'INVALID' ? 'invalidEmailFormat' : emailErrorAsPassenger(found, values));
  // Even an empty entry keeps the form from submitting while the check runs.
  return withValueAt(found, EMAIL, emailError ?? '');
}

/** The rules for a passenger's address are stricter, and the buyer's row has no field to show that. */
function emailErrorAsPassenger(errors: FormErrors, { passengers }: ContactFormValues) {
  const index = passengers.adults.findIndex(row => row.isCustomer);
  return errorAt(errors, `passengers.adults.${index}.email`);
}
