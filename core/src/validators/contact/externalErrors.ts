import type { Errors, FieldError } from '#core/validators/rule';

/** By dotted path, such as "passengers.adults.1.email". */
export type ExternalErrors = Record<string, { errorMessage?: string } | undefined>;

export function withExternalErrors(found: Errors | undefined, external?: ExternalErrors) {
  let errors = found;
  for (const [path, error] of Object.entries(external ?? {})) {
    const [field = '', ...rest] = path.split('.');
    if (error?.errorMessage) errors = withField(errors, field, rest, error.errorMessage);
  }
  return errors;
}

const withField = (errors: Errors | undefined, field: string, path: string[], message: string) => ({
  ...errors,
  [field]: withMessage(errors?.[field], path, message),
});

function withMessage(error: FieldError | undefined, path: string[], message: string): FieldError {
  const [step, ...rest] = path;
  if (step === undefined) return message;

  if (!/^\d+$/.test(step)) {
    const fields = typeof error === 'object' && !Array.isArray(error) ? error : undefined;
    return withField(fields, step, rest, message);
  }

  const items = Array.isArray(error) ? error.slice() : [];
  items[Number(step)] = withMessage(items[Number(step)], rest, message);
  return items;
}
