import { Constants, type JourneySearchTypes, type SaleTypes, Utils } from '@zenta/core';
import dayjs from 'dayjs';
import { getFormattedToday } from '#app/intl';
import { crashReports } from '#app/phone/crashes/crashReports';

type Traveler = JourneySearchTypes.Traveler;

/** As a link or an older version of the app may give it. */
export type UncheckedPassenger = Pick<Traveler, 'discountCards'> & {
  type?: string;
  disabilityType?: string | null;
};

const { MILITARY_CARD } = Constants;

const DISABILITY_TYPES = ['WH', 'DCH', 'ACC'] as const;

export function sanitizeDate(date?: string) {
  if (!date) return undefined;
  // The date library reads 31 February as a day in March, so the day is written back and compared.
  const day = dayjs(date).format(Constants.DATE_PARSING_FORMAT);
  const exists = dayjs(date).isValid() && date.startsWith(day);
  return exists ? day : getFormattedToday();
}

export function sanitizePassengers(passengers?: readonly UncheckedPassenger[]): Traveler[] {
  if (!passengers?.length) return [{ type: 'A', disabilityType: 'NH' }];

  return passengers.map(passenger => ({
    ...passenger,
    type: typeOf(passenger),
    disabilityType: DISABILITY_TYPES.find(type => type === passenger.disabilityType) ?? 'NH',
  }));
}

function typeOf({ type, disabilityType }: UncheckedPassenger) {
  if (type === 'A' || type === 'C') return type;

  // Without the other fields, which may hold a name or a card number.
  const passenger = JSON.stringify({ type, disabilityType });
  const error = new Error(`passenger  ${passenger} has an unknown type : '${type}'`);
  error.name = 'ERROR in byType parsing';
  crashReports.captureException(error);
  return 'A';
}

export const hasMilitaryPassenger = (passengers: readonly Traveler[]) =>
  passengers.some(({ discountCards }) => discountCards?.some(({ code }) => code === MILITARY_CARD));

/** A military card is checked when it is entered, so an old search does not bring it back. */
const withoutMilitaryCard = (passenger: Traveler): Traveler => ({
  ...passenger,
  discountCards: passenger.discountCards?.filter(({ code }) => code !== MILITARY_CARD),
});

export function savedParamsToFormState(saved: SaleTypes.SavedJourneySearch) {
  return withoutEmptyFields({
    originStation: saved.origin,
    destinationStation: saved.destination,
    ...Utils.date.generateOutboundAndInboundDates(
      saved.outboundDate,
      saved.inboundDate || undefined,
    ),
    passengers: sanitizePassengers(saved.passengers?.map(withoutMilitaryCard)),
    nbAnimal: saved.nbAnimal,
  });
}

/** In a patch, a key without a value would clear its field. */
export function withoutEmptyFields<Fields extends object>(fields: Fields) {
  const filled: Partial<Fields> = {};
  for (const name in fields) if (fields[name] !== undefined) filled[name] = fields[name];
  return filled;
}
