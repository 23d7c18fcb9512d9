import { isZentaSlow } from '../../../../booking/trains';
import { createSelector } from '../../../selectors';
import { bookingSelector, reader } from './record';

export const bookingStationsSelector = reader.forBothDirections(travel => ({
  departure: travel?.departureStation,
  arrival: travel?.arrivalStation,
}));

export const bookingParamsSelector = createSelector(bookingSelector, booking => ({
  outboundDate: booking?.outbound.serviceDate ?? '',
  inboundDate: booking?.inbound?.serviceDate ?? '',
}));

export const bookingServiceHasZentaSlowSelector = createSelector(
  reader.leadingSegmentsSelector,
  segments => segments.some(isZentaSlow),
);

export const bookingServiceSegmentIsZentaSlowSelector = reader.forSegment(isZentaSlow);
