/**
 * Each 0 in brackets is a digit. Text in braces is inserted automatically and is part of the value;
 * anything else is only shown. `spokenFormat` is the key of a text.
 */
export const InputMasks = {
  date: { mask: '[00]{/}[00]{/}[0000]', spokenFormat: 'form.birthdate.placeholder' },
  'expiration-date': {
    mask: '[00]{/}[00]',
    spokenFormat: 'payment.creditCardForm.expiry.placeholder',
  },
  cardNumber: { mask: '[0000] [0000] [0000] [0000] [000]', spokenFormat: undefined },
  cardCryptogram: { mask: '[000]', spokenFormat: undefined },
} as const;

export type MaskName = keyof typeof InputMasks;

const GROUP = /(?:\{(.+?)\}|([^[{]*))\[(0+)\]/g;

/** A separator is inserted with the digit after it, so that it never blocks deleting. */
export function applyMask(mask: string, text: string) {
  let digits = text.replace(/\D/g, '');
  let formatted = '';
  let extracted = '';

  for (const [, fixed = '', shown = '', places = ''] of mask.matchAll(GROUP)) {
    if (!digits && !(fixed && text.endsWith(fixed))) break;

    const group = digits.slice(0, places.length);
    digits = digits.slice(places.length);
    formatted += fixed + shown + group;
    extracted += fixed + group;
    if (group.length < places.length) break;
  }
  return { formatted, extracted };
}
