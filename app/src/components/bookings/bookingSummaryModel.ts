import { type APITypes, Constants } from '@zenta/core';
import dayjs from 'dayjs';

export function bookingSummaryModel(booking: APITypes.BookingSummaryRecord) {
  const { cancelled, outboundCancelled, inboundCancelled } = booking;
  const { trainOutboundTravelDate: outbound, trainInboundTravelDate: inbound } = booking;

  const directions = [
    { direction: 'outbound', day: outbound, isCancelled: cancelled || outboundCancelled },
    { direction: 'inbound', day: inbound, isCancelled: cancelled || inboundCancelled },
  ] as const;

  const warnings = [
    cancelled && 'common.canceledTravel',
    outboundCancelled && 'common.canceledOutbound',
    inboundCancelled && 'common.canceledInbound',
  ] as const;

  return {
    warning: warnings.find(Boolean) || undefined,
    origin: booking.originSynonyms[0],
    destination: booking.destinationSynonyms[0],
    arrow: outbound ? (inbound ? 'arrowDouble16' : 'arrowSimpleSmall16') : 'arrowSimpleLeft16',
    dates: directions
      .filter(({ day }) => day)
      .map(({ day, ...line }) => ({
        ...line,
        date: dayjs(day).format(Constants.DATE_DISPLAY_FORMAT),
      })),
  } as const;
}
