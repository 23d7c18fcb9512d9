import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { BallsLoader } from '#app/design-system/loaders/BallsLoader';
import { SmallLoader } from '#app/design-system/loaders/SmallLoader';
import { Box } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { BookingsList, type BookingsListProps, type Summary } from './BookingsList';

type Props<Booking> = BookingsListProps<Booking> & { isLoading?: boolean };

/** It does not scroll by itself: its tab scrolls it together with the import form. */
export function BookingsView<Booking extends Summary>({ isLoading, ...list }: Props<Booking>) {
  useWhiteNavigationBarColor();

  if (isLoading && list.bookings.length === 0)
    return (
      <Centre padding="s">
        <BallsLoader />
      </Centre>
    );

  return (
    <Box padding="xs">
      <SmallLoader active={isLoading} marginBottom="xs" />
      <BookingsList {...list} />
    </Box>
  );
}

const Centre = styled(Box)`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
`;
