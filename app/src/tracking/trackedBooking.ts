import type { APITypes } from '@zenta/core';

type Station = Pick<
  APITypes.BookedStation,
  'name' | 'UICStationCode' | 'departureTimestamp' | 'arrivalTimestamp'
>;

export type Stretch = { departureStation: Station; arrivalStation: Station };

type Train = Stretch & { serviceDate: string; serviceName: string; packPrice?: number };

type Travel = Stretch &
  Partial<Pick<APITypes.Travel, 'totalAdultPrice' | 'totalChildrenPrice' | 'animalPrice'>> & {
    segments: Train[];
  };

/** All that tracking may read of a booking: no name and no address is in it. */
export type TrackedBooking = {
  bookingNumber: string;
  isAftersale?: boolean;
  passengers: Pick<APITypes.Passenger, 'type'>[];
  outbound: Travel;
  inbound?: Travel | null;
};
