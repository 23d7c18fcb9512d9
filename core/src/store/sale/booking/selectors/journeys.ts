import { getStatusSeparatedTranslationKey } from '../../../../booking/seats';
import { createSelector } from '../../../selectors';
import { bookingSelector, forBothDirections } from './record';

export const bookingStationsSelector = forBothDirections(travel => ({
  departure: travel?.departureStation,
  arrival: travel?.arrivalStation,
}));

export const bookingParamsSelector = createSelector(bookingSelector, booking => ({
  outboundDate: booking?.outbound.serviceDate ?? '',
  inboundDate: booking?.inbound?.serviceDate ?? '',
}));

export const firstSegmentBoardingInfoSelector = forBothDirections(
  travel => travel?.segments[0]?.boardingInfo ?? '',
);

export const hasDelayedSegmentLegalInfoSelector = forBothDirections(travel => !!travel?.prr);

export const statusSeparatedSelector = forBothDirections(travel =>
  getStatusSeparatedTranslationKey(travel?.segments),
);
