import { validateOnlyPax } from '#app/components/search/travelersForm';
import type { FormApi } from '#app/DesignSystem';
import type { TravelersFormValues } from '#app/routes';

export type TravelersForm = FormApi<TravelersFormValues>;

type Field = keyof TravelersFormValues;

const MAX_COUNT = 9;

/** The rules that a change would break. A step that lessens a breach is allowed. */
export function errorsWith<Name extends Field>(
  values: TravelersFormValues,
  name: Name,
  value: TravelersFormValues[Name],
) {
  const errorsAt = (changed: unknown) => validateOnlyPax({ ...values, [name]: changed });
  const errors = errorsAt(value);
  return errors && leadsOut(values[name], value, errorsAt) ? undefined : errors;
}

const sizeOf = (errors: object = {}) => Object.keys(errors).length;

/** Whether more steps the same way mend a rule, and break no other first. */
function leadsOut(
  before: unknown,
  after: unknown,
  errorsAt: (count: number) => object | undefined,
) {
  if (typeof before !== 'number' || typeof after !== 'number' || before === after) return false;

  const broken = sizeOf(errorsAt(before));
  for (let count = after; count >= 0 && count <= MAX_COUNT; count += after - before) {
    const left = sizeOf(errorsAt(count));
    if (left !== broken) return left < broken;
  }
  return false;
}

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
