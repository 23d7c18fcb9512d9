import type { BookingTypes } from '@zenta/core';
import { Box } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { DetailsInfo } from '#app/design-system/travel/DetailsInfo';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';
import { DashedRule, SectionTitle } from './cartParts';

type Props = {
  segmentsPassengersSeat?: readonly BookingTypes.SegmentSeats[];
  hasZentaPlusSegment?: boolean;
  noTitle?: boolean;
  noSeparator?: boolean;
};

export function CartSeats(props: Props) {
  const { segmentsPassengersSeat: trains = [], hasZentaPlusSegment, noTitle, noSeparator } = props;
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  if (trains.every(train => train.passengersSeats.length === 0)) return null;

  const labelOf = (seat: BookingTypes.PassengerSeat) => {
    const place = `${t('seatMap.carriage')} ${seat.seatCarriage}, ${t('seatMap.seat')} ${seat.seatNumber}`;
    // Seats are chosen before the travellers are named.
    return [seat.passengerShortName, seat.seatType, place].filter(Boolean).join(' - ');
  };
  const priceOf = (train: BookingTypes.SegmentSeats, amount: number | null) => {
    if (train.price === 0) return t('misc.included');
    return amount ? { amount } : t('misc.free');
  };

  return (
    <Box>
      {noSeparator ? null : <DashedRule marginTop="xxs" />}
      {noTitle ? null : (
        <SectionTitle paddingTop="xs" color={grey.darker}>
          {t('seatMap.documentTitle')}
        </SectionTitle>
      )}
      {trains.map((train, trainIndex) => (
        <Box key={trainIndex} paddingVertical="xxs">
          {trains.length > 1 ? (
            <Box paddingBottom="xxxs">
              <JourneyReminder
                isSmall
                origin={{ name: train.originSynonym }}
                destination={{ name: train.destinationSynonym }}
              />
            </Box>
          ) : null}
          {train.passengersSeats.map((seat, index) => (
            <DetailsInfo
              key={index}
              count={1}
              label={labelOf(seat)}
              emphasis="tertiary"
              priceColor={hasZentaPlusSegment ? 'secondary' : 'primary'}
              price={priceOf(train, seat.seatmapPrice)}
            />
          ))}
        </Box>
      ))}
    </Box>
  );
}
