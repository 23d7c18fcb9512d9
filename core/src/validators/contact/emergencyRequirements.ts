import { DNIIdValidator, NIEIdValidator, passportIdValidator } from '#core/validators/codes';
import { asNumber } from '#core/validators/conversions';
import { standardEmailValidator } from '#core/validators/email';
import { ErrorKeys } from '#core/validators/errorKeys';
import { phoneNumberSchema } from '#core/validators/phoneNumber';
import { generateDisplayValueValidator } from '#core/validators/presence';
import { ANYTHING, type Fields, resolve, type Rule } from '#core/validators/rule';

const DNI_ID_TYPE_CODE = 1;
const PASSPORT_ID_TYPE_CODE = 2;
const NIE_ID_TYPE_CODE = 3;

const DOCUMENT_RULES = new Map<unknown, Rule>([
  [DNI_ID_TYPE_CODE, DNIIdValidator],
  [PASSPORT_ID_TYPE_CODE, passportIdValidator],
  [NIE_ID_TYPE_CODE, NIEIdValidator],
  // Without a document type, every number is invalid.
  [undefined, { type: 'any', only: [[], ErrorKeys.INVALID_FORMAT] }],
]);

const schema: Fields = {
  email: generateDisplayValueValidator('requiresEmergencyEmail', standardEmailValidator),
  phoneNumber: generateDisplayValueValidator('requiresEmergencyPhoneNumber', phoneNumberSchema),
  idDocument: scope => {
    const rule = DOCUMENT_RULES.get(asNumber(scope.parent.idDocumentType));
    return rule
      ? resolve(generateDisplayValueValidator('requiresIDDocument', rule), scope)
      : ANYTHING;
  },
  idDocumentType: generateDisplayValueValidator('requiresIDDocument', {
    type: 'number',
    typeKey: ErrorKeys.INVALID_FORMAT,
    checks: [
      [code => code >= DNI_ID_TYPE_CODE, ErrorKeys.REQUIRED],
      [code => code <= NIE_ID_TYPE_CODE, ErrorKeys.INVALID_FORMAT],
    ],
  }),
};

export const emergencyRequirements = {
  default: schema,
  DNI_ID_TYPE_CODE,
  PASSPORT_ID_TYPE_CODE,
  NIE_ID_TYPE_CODE,
};
