import { Box } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { type Timetable, timingCards } from './timingModel';
import { type VerticalProps, VerticalTiming } from './VerticalTiming';

type Props = Timetable &
  Pick<VerticalProps, 'presentation' | 'isAccesPlanRoute' | 'hideAccessPlan' | 'isAfterSale'>;

/** The trains of a journey, with the connections between them. */
export function SegmentTimingList(props: Props) {
  const { presentation, isAccesPlanRoute, hideAccessPlan, isAfterSale, ...timetable } = props;
  const look = { presentation, isAccesPlanRoute, hideAccessPlan, isAfterSale };
  const cards = timingCards(timetable, useIntl().t('common.moment.durationFormat'));

  return (
    <Box>
      {cards.map(card => (
        <VerticalTiming key={card.departureStation.departureTimestamp} {...card} {...look} />
      ))}
    </Box>
  );
}
