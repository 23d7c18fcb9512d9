import { useFormContext, useFormState } from '#app/design-system/form/Form';
import type { ContactFormValues, Profile } from '../contactValues';

export const useRowCount = (profile: Profile) =>
  useFormState(
    useFormContext<ContactFormValues>(),
    ({ values }) => values.passengers[profile].length,
  );
