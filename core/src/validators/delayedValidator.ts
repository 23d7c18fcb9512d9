import { fieldsOf, isText } from './conversions';
import type { Errors, Fields } from './rule';
import { validateWithSchema } from './validate';

const TYPING_PAUSE_MS = 375;

type Objection = string | false | null | undefined | void;

/** Returns an error key or message, or nothing when the address is valid. */
export type CheckEmail = (email: string) => Objection | Promise<Objection>;

/**
 * Builds validators that run the rules, wait for a pause in the typing, and then check the `email`.
 * They share one timer: a call that a newer one has replaced never resolves.
 */
export function delayedValidators(fields: Fields) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latestCall = 0;

  return (checkEmail: CheckEmail) => (values: unknown) =>
    new Promise<Errors | undefined>(deliver => {
      const call = ++latestCall;
      clearTimeout(timer);

      const errors = validateWithSchema(fields, values);
      const { email } = fieldsOf(values);
      if (errors?.email || !isText(email)) return deliver(errors);

      timer = setTimeout(async () => {
        const objection = await objectionTo(email, checkEmail);
        if (call === latestCall) deliver(objection ? { email: objection, ...errors } : errors);
      }, TYPING_PAUSE_MS);
    });
}

/** If the check itself fails, only the rules apply to the address. */
async function objectionTo(email: string, checkEmail: CheckEmail) {
  try {
    return await checkEmail(email);
  } catch {
    return undefined;
  }
}
