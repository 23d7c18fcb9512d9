// Numbers and codes that the traveller copies from a document.
import { withoutBlanks } from '#core/utils/text';
import { ErrorKeys } from './errorKeys';
import { matches, type TextRule } from './rule';

const isAlphanumeric = matches(/^[a-z\d]+$/i);

const codeRule = (isWellFormed: (text: string) => boolean): TextRule => ({
  type: 'text',
  typeKey: ErrorKeys.INVALID_FORMAT,
  empty: ErrorKeys.EMPTY,
  checks: [[isWellFormed, ErrorKeys.INVALID_FORMAT]],
});

export const passportIdValidator = codeRule(() => true);

/** The Spanish identity card. Its check letter is not verified against its digits. */
export const DNIIdValidator = codeRule(matches(/^\d{8}[TRWAGMYFPDXBNJZSQVHLCKE]$/));

/** The Spanish number for foreigners. */
export const NIEIdValidator = codeRule(matches(/^[XYZ]-\d{7}-[TRWAGMYFPDXBNJZSQVHLCKE]$/));

const isPostCode = matches(/^[a-z\d]+(-[a-z\d]+)?$/i);

/** Blanks do not count, and are not sent. */
export const postCodeSchema: TextRule = {
  ...codeRule(postCode => isPostCode(withoutBlanks(postCode))),
  required: ErrorKeys.REQUIRED,
};

export const bookingNumberRule = (otherCharacterKey: string): TextRule => ({
  type: 'text',
  required: ErrorKeys.REQUIRED,
  empty: ErrorKeys.EMPTY,
  checks: [
    [isAlphanumeric, otherCharacterKey],
    [text => text.length === 6, ErrorKeys.INVALID_RESERVATION_FORMAT],
  ],
});
