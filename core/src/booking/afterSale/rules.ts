import type { BookingRecord, Instant, Travel } from '#core/api/records';
import { isCancelled } from '#core/booking/trains';
import { roundPrice } from '#core/utils/price';
import { getToday } from '#core/utils/time/date';
import { inParis } from '#core/utils/time/paris';

/** What the traveller may do with a booking, and its current state. */
export type BookingRules = ReturnType<typeof getBookingRules>;

export const isBeforeToday = (instant?: Instant) =>
  !!instant && inParis(instant).isBefore(getToday());

/** True while a change waits for its confirmation or its payment. */
export const isProvisional = (booking?: BookingRecord) =>
  !!booking?.expiryTimestamp || booking?.updatedCustomer;

const isSoldOnResale = (travel?: Travel | null) => travel?.cancellationReason === 'VEDEREVIRO';

const feeOf = (travel?: Travel | null) =>
  typeof travel?.aftersaleFee === 'number' ? roundPrice(travel.aftersaleFee) : null;

export function getBookingRules(booking: Partial<BookingRecord> = {}) {
  const { outbound, inbound } = booking;
  const journeys = [outbound, inbound].filter(travel => !!travel);
  const everyJourney = (fits: (travel: Travel) => boolean) =>
    journeys.length > 0 && journeys.every(fits);

  return {
    canChangeAssistancesOutbound: !!outbound?.canChangeAssistances,
    canChangeAssistancesInbound: !!inbound?.canChangeAssistances,
    canChangeName: !!booking.canChangeName,
    canAddChildren: !!booking.canAddChildren,
    canAddAnimal: !!booking.canAddAnimal,
    isChangeInfoFree: !!booking.isChangeInfoFree,
    changeInfoText: booking.changeInfoText ?? '',
    canModify: !!booking.canModify && !booking.isOpenday,
    canModifyOutbound: !!outbound?.canAddOption,
    canModifyInbound: !!inbound?.canAddOption,
    canUpgradeOutbound: !!outbound?.canUpgrade,
    canUpgradeInbound: !!inbound?.canUpgrade,
    canRebookOutbound: !!outbound?.rebook,
    canRebookInbound: !!inbound?.rebook,
    outboundFees: feeOf(outbound),
    inboundFees: feeOf(inbound),
    cancelledOutbound: isCancelled(outbound),
    cancelledInbound: isCancelled(inbound),
    cancelledBooking: everyJourney(isCancelled),
    outboundSoldOnResale: isSoldOnResale(outbound),
    inboundSoldOnResale: isSoldOnResale(inbound),
    bookingSoldOnResale: everyJourney(isSoldOnResale),
    isPassed: isBeforeToday(journeys.at(-1)?.segments.at(-1)?.arrivalStation.arrivalTimestamp),
    canUpdateContactForm: booking.canChangeName,
    canCancelOutbound: booking.canCancelOutound,
    canCancelInbound: booking.canCancelInbound,
    canCancelBooking: booking.canCancelBooking,
    canVedereviroOutbound: outbound?.vedereviro?.canVedereviro,
    canVedereviroInbound: inbound?.vedereviro?.canVedereviro,
  };
}
