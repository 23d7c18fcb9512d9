import type { APITypes } from '@zenta/core';
import { useState } from 'react';
import { ColouredTile } from '#app/components/tiles/ColouredTile';
import { TileCard } from '#app/components/tiles/TileCard';
import { Link } from '#app/design-system/links/Link';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { BookingSummary } from './BookingSummary';

export type Summary = APITypes.BookingSummaryRecord;

export type BookingsListProps<Booking> = {
  bookings: readonly Booking[];
  onBookingPress(booking: Booking): void;
  /** Shows a few cards at a time. */
  displayShowMore?: boolean;
  isPastBookings?: boolean;
};

const PAGE_SIZE = 5;

export function BookingsList<Booking extends Summary>(props: BookingsListProps<Booking>) {
  const { bookings, onBookingPress, displayShowMore, isPastBookings } = props;
  const texts = useIntl().t('user.bookings');
  const [count, setCount] = useState(PAGE_SIZE);
  const shown = displayShowMore ? bookings.slice(0, count) : bookings;

  return (
    <Cards>
      {shown.map(booking => (
        <TileCard
          key={booking.bookingReference}
          onPress={() => onBookingPress(booking)}
          contentLeft={
            <ColouredTile
              icon="ticket48"
              primaryText={texts.bookingReferenceHead}
              secondaryText={booking.bookingReference}
              disabled={booking.cancelled || isPastBookings}
            />
          }
          contentRight={{ content: <BookingSummary booking={booking} /> }}
        />
      ))}
      {shown.length < bookings.length ? (
        <Link centered testID="moreLink" onPress={() => setCount(count + PAGE_SIZE)}>
          {texts.showMore}
        </Link>
      ) : null}
    </Cards>
  );
}

const Cards = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;
