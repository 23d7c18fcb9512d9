import type { CartDetailsTypes } from '@zenta/core';
import type { IntlContextValue } from '#app/intl';

export type Translate = IntlContextValue['t'];

export type RecapSegment = CartDetailsTypes.BookingRecap['segments'][number] & { name?: string };

/** An offer's recap, with what only booked seats can add to it. */
export type Recap = Omit<CartDetailsTypes.BookingRecap, 'segments'> & {
  segments: RecapSegment[];
  packPrice?: number;
  isDiscountOnlyLabel?: boolean;
};

export const titleOf = ({ departureStation, arrivalStation }: RecapSegment) =>
  `${departureStation.name} - ${arrivalStation.name}`;
