import type { ContactFormValues } from '#core/booking/contactForm';
import type { PassengerGroup } from '#core/booking/travelers';
import type { DisplayRules } from '#core/store/referenceData/displayRules';
import { formatBirthdateToISO, formatISOToBirthdate } from '#core/utils/time/date';
import { required } from '#core/validators/presence';
import type { Fields, ListRule } from '#core/validators/rule';
import { validateWithSchema } from '#core/validators/validate';
import { birthDateBounds } from './ages';
import { schema as customerSchema } from './customer';
import { type ExternalErrors, withExternalErrors } from './externalErrors';
import { adultSchema, adultSchemaWithEmail, childSchema } from './passengers';
import { sanitizeValidationParams } from './sanitize';

/**
 * @param referenceDate The day of travel, written "YYYY-MM-DD" or "DD/MM/YYYY".
 * @param emailFlags For each adult, whether an e-mail address is required.
 */
function validator(
  counts: PassengerGroup<number>,
  referenceDate: string,
  displays?: DisplayRules,
  emailFlags: readonly boolean[] = [],
) {
  const schema: Fields = {
    customer: required({ type: 'record', fields: customerSchema }),
    passengers: {
      type: 'record',
      fields: {
        adults: rows(counts.adults, row => (emailFlags[row] ? adultSchemaWithEmail : adultSchema)),
        children: rows(counts.children, () => childSchema),
      },
    },
  };
  const bounds = birthDateBounds(
    formatBirthdateToISO(formatISOToBirthdate(referenceDate) ?? referenceDate),
  );

  return (values: ContactFormValues, externalErrors?: ExternalErrors) => {
    const errors = validateWithSchema(schema, sanitizeValidationParams(values, displays), {
      context: { ...bounds, isFreeAccompanist: hasFreeAccompanist(values) },
    });
    return withExternalErrors(errors, externalErrors);
  };
}

export const contactInfo = { sanitizeValidationParams, validator };

const rows = (length: number, schemaOf: (row: number) => Fields): ListRule => ({
  type: 'list',
  items: Array.from({ length }, (_, row) => ({ type: 'record', fields: schemaOf(row) })),
  checks: [[list => list.length === length]],
});

function hasFreeAccompanist(values: ContactFormValues) {
  const adults = values?.passengers?.adults;
  return (
    adults?.length === 2 &&
    adults[0]?.disabilityType === 'DCH' &&
    adults[1]?.disabilityType === 'ACC'
  );
}
