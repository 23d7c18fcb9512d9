import { isGroup, isWithin, joined, valueAt } from './paths';

/** Shaped like the values, with an error key at each field that fails. */
export type FormErrors = object;

export type FormState<Values> = {
  values: Values;
  initialValues: Values;
  errors: FormErrors;
  /** By path. A field without an entry follows the nearest group above it that has one. */
  touched: Record<string, boolean>;
  isSubmitting: boolean;
  submitCount: number;
};

export const startingState = <Values>(values: Values): FormState<Values> => ({
  values,
  initialValues: values,
  errors: {},
  touched: {},
  isSubmitting: false,
  submitCount: 0,
});

type Touched = FormState<unknown>['touched'];

export function isTouched(touched: Touched, path: string): boolean {
  const group = path.slice(0, Math.max(path.lastIndexOf('.'), 0));
  return touched[path] ?? (!!path && isTouched(touched, group));
}

export const withTouched = (touched: Touched, path: string, value: boolean) => ({
  ...Object.fromEntries(Object.entries(touched).filter(([other]) => !isWithin(other, path))),
  [path]: value,
});

/** The first error at or below a path, among the fields that count. */
export function errorAt(errors: FormErrors, path: string, counts = (_field: string) => true) {
  const firstOf = (error: unknown, field: string): string | undefined => {
    if (typeof error === 'string') return error && counts(field) ? error : undefined;
    if (!isGroup(error)) return undefined;

    for (const key of Object.keys(error)) {
      const found = firstOf(error[key], joined(field, key));
      if (found) return found;
    }
  };
  return firstOf(valueAt(errors, path), path);
}

/** An error is shown only after its field was blurred or a submit was attempted. */
export const shownErrorAt = ({ errors, touched }: FormState<unknown>, path: string) =>
  errorAt(errors, path, field => isTouched(touched, field));
