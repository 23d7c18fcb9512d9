// What a disruption of the outbound journey adds to the responses after the sale.
import type { APITypes } from '@zenta/core';
import { isAhead, lastRide, type Booking } from '../bookings/booking';
import type { Call } from '../frame/operation';
import { coveredDays } from './exchange';

/**
 * One entry of a list that may be absent: NonNullable removes the absent case so that the element
 * type can be taken.
 */
type CancelOverride = NonNullable<APITypes.Segment['cancelOverrides']>[number];

/**
 * The disruption stops counting once the outbound journey is no longer ahead, although the booking
 * keeps it.
 */
export const disruptionOf = (call: Call, { disruption, cart }: Booking) =>
  isAhead(call, cart.outbound) ? disruption : undefined;

function cancelOverride(call: Call, herited: boolean): CancelOverride {
  const { t } = call;
  const messageCancelModal = t("Remboursé en bon d'achat", 'Refunded as a voucher');
  // Trains other than the first carry just the text of the dialog; the titles and the button
  // belong to the train that was hit.
  if (herited) return { herited, messageCancelModal };

  const message = t('Votre train est supprimé.', 'Your train is cancelled.');
  return {
    herited,
    messageCancelModal,
    displayPinkTitle: t('Voyage perturbé', 'Your journey is disrupted'),
    displayPinkMessage: message,
    messageCancelTravel: message,
    messageButton: bookingOverride(call).messageButton,
  };
}

/**
 * Also supplies the button text for a single train, so both places show the same words.
 */
export const bookingOverride = ({ t }: Call) => ({
  messageButton: t('<p>Remboursement <b>sans frais</b></p>', '<p>Refund <b>without a fee</b></p>'),
  messageCancelModalContent: t(
    "<p>Choisissez les trains à annuler. Vous recevrez <b>un bon d'achat</b>, et l'annulation est définitive.</p>",
    '<p>Choose the trains to cancel. You will get <b>a voucher</b>, and the cancellation is final.</p>',
  ),
});

function withOverride(
  call: Call,
  booking: Booking,
  segment: APITypes.Segment,
  index: number,
): APITypes.Segment {
  const { disruption } = booking;
  // Only the first train of the journey counts as hit. In a refund the later ones still get an
  // override, with herited set to true.
  const isHit = index === 0;
  // A refund does not make the train run again.
  if (disruption === 'refund')
    return {
      ...segment,
      serviceCrossedOut: isHit,
      cancelOverrides: [cancelOverride(call, !isHit)],
    };
  // A new day is handled for the journey as a whole by rebookOverrides, so its segments stay
  // unchanged.
  if (!isHit || segment.state === 'Cancelled' || disruption === 'newDay') return segment;

  // A skipped stop is the arrival station of the first train, which is then crossed out. For new
  // times there is no crossed-out station, and isTrainFull is true only after a search has found
  // the booked train full.
  const mustChangeStations = disruption === 'skippedStop';
  return {
    ...segment,
    stayOverride: { isTrainFull: disruption === 'newTimesAndFull', mustChangeStations },
    stationsCrossedOut: mustChangeStations ? [segment.arrivalStation.UICStationCode] : undefined,
  };
}

function rebookOverrides(call: Call, booking: Booking): APITypes.Travel['rebookOverrides'] {
  const days = coveredDays(booking, 'outbound');
  // coveredDays ignores the time, so disruptionOf is needed as well to end the offer once the
  // journey has left.
  if (!days || disruptionOf(call, booking) !== 'newDay') return undefined;

  return [
    {
      herited: false,
      maintainPrice: true,
      messageModal: call.t('Gratuit, votre train est perturbé', 'Free, as your train is disrupted'),
      messageResult: call.t('Votre prix est maintenu', 'Your price is kept'),
      circulationStartDate: days.begin,
      circulationEndDate: days.end,
    },
  ];
}

export function withOverrides(
  call: Call,
  booking: Booking,
  travel: APITypes.Travel,
): APITypes.Travel {
  // The notes last until the arrival, longer than the offer to rebook, which ends when the journey
  // is no longer ahead.
  if (!booking.disruption || lastRide(booking.cart.outbound).arrival <= call.now) return travel;

  // A free exchange is stored as 0, so the test must be against undefined; a test for truth would
  // keep marking the trains as disrupted.
  const isExchanged = booking.change?.exchanges.outbound !== undefined;
  return {
    ...travel,
    rebookOverrides: rebookOverrides(call, booking),
    segments: isExchanged
      ? travel.segments
      : travel.segments.map((segment, index) => withOverride(call, booking, segment, index)),
  };
}
