import { validateOnlyPax } from '#app/components/search/travelersForm';
import type { FormApi } from '#app/DesignSystem';
import type { TravelersFormValues } from '#app/routes';

export type TravelersForm = FormApi<TravelersFormValues>;

type Field = keyof TravelersFormValues;

export const errorsWith = <Name extends Field>(
  values: TravelersFormValues,
  name: Name,
  value: TravelersFormValues[Name],
) => validateOnlyPax({ ...values, [name]: value });

/** A change that would break a rule is refused, and its row shows why. */
export function changeTravelers<Name extends Field>(
  form: TravelersForm,
  name: Name,
  value: TravelersFormValues[Name],
) {
  const errors = errorsWith(form.getState().values, name, value);
  if (errors) form.setErrors({ [name]: errors[name] });
  else form.setFieldValue(name, value);
}
