import type { BookingRecord, Direction } from '#core/api/records';
import { OptionIds } from '#core/booking/bookedOptions';
import { passengerTypesToCount } from '#core/booking/passengers';
import { isPassengerMobilityDisabled, MAX_PAX } from '#core/booking/travelers';
import { PRODUCT_FAMILY_ID } from '#core/constants/general';
import type { BookingRules } from './rules';

const MAX_PRAMS = 2;

/** What the page of a booking offers to add. */
export type DisplayActions = ReturnType<typeof getDisplayActions>;

export function getDisplayActions(
  booking: BookingRecord | undefined,
  rules: BookingRules,
  isSeatChoiceOffered: Record<Direction, boolean>,
) {
  const passengers = booking?.passengers ?? [];
  const pets = booking?.nbAnimal ?? 0;
  const { adults, children } = passengerTypesToCount(passengers);
  const firstTrains = [booking?.outbound, booking?.inbound].flatMap(
    travel => travel?.segments[0] ?? [],
  );
  const hasBench = firstTrains.some(train => train.productFamilyId === PRODUCT_FAMILY_ID.BENCH);
  const prams = firstTrains.map(
    ({ options }) =>
      options?.find(({ optionName }) => optionName === OptionIds.STROLLER)?.quantity ?? 0,
  );

  return {
    addChildren:
      !passengers.some(isPassengerMobilityDisabled) && !hasBench && passengers.length < MAX_PAX,
    addPets: pets > 0 ? pets < adults : !hasBench,
    addPram: children > 0 && prams.some(count => count < MAX_PRAMS),
    addSeatMap: (isSeatChoiceOffered.outbound || isSeatChoiceOffered.inbound) && !hasBench,
    addZentaPlus: rules.canUpgradeOutbound || rules.canUpgradeInbound,
    canShareMessage: !rules.isPassed && !rules.cancelledBooking,
  };
}
