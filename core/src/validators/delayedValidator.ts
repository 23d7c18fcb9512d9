import { fieldsOf, isText } from './conversions';
import type { Errors, Fields } from './rule';
import { validateWithSchema } from './validate';

const TYPING_PAUSE_MS = 375;

type Objection = string | false | null | undefined | void;

/** Gives the key of an error, or nothing when the address will do. */
export type CheckEmail = (email: string) => Objection | Promise<Objection>;

/**
 * Makes validators that run the rules, wait for a pause in the typing, and then have the `email`
 * checked. They share one timer: a call that a newer one has replaced never answers.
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

/** A check that cannot be made leaves the address to the rules. */
async function objectionTo(email: string, checkEmail: CheckEmail) {
  try {
    return await checkEmail(email);
  } catch {
    return undefined;
  }
}
