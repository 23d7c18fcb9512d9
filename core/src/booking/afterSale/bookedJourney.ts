// Converts a booked journey to the types that the sale screens use.
import type { Direction, Travel } from '#core/api/records';
import { journeyOptionsOf, type SelectedOption } from '#core/booking/bookedOptions';
import { parseOption, type OfferedOption } from '#core/booking/offeredOptions';
import { SERVICE_TYPE } from '#core/constants/general';

const UNKNOWN_SERVICE_TYPE = { code: SERVICE_TYPE.ZENTA_TRAIN, modality: '', name: '' };

/** In a booking the children's option is named "flex" like the adults'. Only its label differs. */
const CHILD_FLEX_LABELS = ['ZENTAFLEX enfant', 'ZENTAFLEX child'];

export type BookedService = NonNullable<ReturnType<typeof asService>>;

export function asService(travel: Travel | null | undefined, direction: Direction) {
  const segment = travel?.segments[0];
  if (!travel || !segment) return null;

  const {
    serviceIdentifier: id,
    serviceName,
    serviceDate,
    departureStation,
    arrivalStation,
  } = segment;
  const train = { id, serviceDate, departureStation, arrivalStation };
  return {
    ...train,
    price: travel.price,
    originalPrice: travel.originalPrice,
    assistances: travel.assistances,
    remainingSeats: null,
    direction,
    packageName: segment.name,
    segments: [{ ...train, serviceName, serviceType: segment.serviceType ?? UNKNOWN_SERVICE_TYPE }],
  };
}

export function asPackage(travel?: Travel | null) {
  const segment = travel?.segments[0];
  return {
    requiredOptions: segment?.requiredOptions ?? null,
    productFamilyId: segment?.productFamilyId,
    price: travel?.price,
    originalPrice: travel?.originalPrice ?? 0,
    name: segment?.name ?? '',
    description: [],
    passengers: [],
    segmentsDetails: [],
  };
}

export const asSelectedOptions = (travel?: Travel | null): SelectedOption[] =>
  journeyOptionsOf(travel).map(({ name, optionName, quantity }) => ({
    id: CHILD_FLEX_LABELS.includes(name) ? 'flexChild' : optionName,
    quantity,
  }));

export const flexOptionOf = (travel?: Travel | null) =>
  travel?.options?.find(({ optionName }) => optionName === 'flex');

/** The flexibility option that a journey has stays in its form, even if it is no longer sold. */
export function withBookedFlex(offered: OfferedOption[], travel?: Travel | null) {
  const flex = flexOptionOf(travel);
  const isMissing = flex && !offered.some(({ id }) => id === flex.optionName);
  return isMissing ? [...offered, parseOption(flex)] : offered;
}
