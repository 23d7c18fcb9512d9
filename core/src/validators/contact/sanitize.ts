import type { ContactFormValues, ContactPassenger } from '#core/booking/contactForm';
import { TRAVELERS_TYPE } from '#core/booking/travelers';
import type { DisplayRule, DisplayRules } from '#core/store/referenceData/displayRules';
import { isRecord } from '#core/validators/conversions';

const NO_DOCUMENT_TYPE = -1;

const hasFamilyCard = ({ familyCard }: ContactPassenger) =>
  familyCard !== undefined && familyCard !== null;

export function sanitizeEmergencyRequirements(
  passenger: ContactPassenger,
  displays: DisplayRules = {},
) {
  // A large-family card is only valid together with an identity document.
  const needsDocument =
    hasFamilyCard(passenger) && Object.values(TRAVELERS_TYPE).includes(passenger.type);

  return {
    ...passenger,
    requiresEmergencyEmail: displays.emailDisplay ?? 'disabled',
    requiresEmergencyPhoneNumber: displays.phoneNumberDisplay ?? 'disabled',
    requiresIDDocument: needsDocument ? 'mandatory' : (displays.idDocumentDisplay ?? 'disabled'),
  } as const;
}

/** A visible field always has a value, at least the empty string. */
export function sanitizeIf<Value>(value: Value, display?: boolean | DisplayRule, fallback?: Value) {
  const isShown = display === true || display === 'mandatory' || display === 'optional';
  return isShown ? value || fallback || '' : value;
}

export function sanitizeValidationParams(values: ContactFormValues, displays?: DisplayRules) {
  const sanitizeAll = (passengers: ContactPassenger[] = []) =>
    // Anything but a list of records is left unchanged, for the rules to refuse.
    Array.isArray(passengers)
      ? passengers.map(passenger =>
          isRecord(passenger) ? sanitizePassenger(passenger, values, displays) : passenger,
        )
      : passengers;

  return {
    ...values,
    passengers: {
      adults: sanitizeAll(values?.passengers?.adults),
      children: sanitizeAll(values?.passengers?.children),
    },
  };
}

function sanitizePassenger(
  given: ContactPassenger,
  { customer }: ContactFormValues,
  displays?: DisplayRules,
) {
  const passenger = sanitizeEmergencyRequirements(given, displays);
  const { requiresIDDocument } = passenger;

  return {
    ...passenger,
    communityCode: sanitizeIf(passenger.communityCode, hasFamilyCard(passenger)),
    idDocument: sanitizeIf(passenger.idDocument, requiresIDDocument),
    idDocumentType: passenger.idDocumentType || NO_DOCUMENT_TYPE,
    phoneNumber: passenger.isCustomer === true ? customer?.phoneNumber : passenger.phoneNumber,
  };
}
