import type { APITypes } from '@zenta/core';
import { isClassicSpeed } from '#app/components/journey/speed';
import { SegmentTimingList } from '#app/components/journey/timing/SegmentTimingList';
import { markedStation } from '#app/components/journey/timing/timingModel';
import { PassengerTickets } from '#app/components/tickets/PassengerTickets';
import { LoadingLine } from '#app/design-system/loaders/SmallLoader';
import { Box, Dividers, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { InputSelect } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { NextDepartureTrip, ShownSegment } from './nextDepartureModel';

type Props = {
  travel: NextDepartureTrip;
  travelLoading: boolean;
  filteredSegments: ShownSegment[];
  currentSegment?: ShownSegment;
  currentTickets?: APITypes.TicketSegment;
  setCurrentSegmentIndex(index: number): void;
};

const labelOf = ({ origin, destination }: ShownSegment) =>
  `${origin.synonym} ➔ ${destination.synonym}`;

export function NextDepartureDetails({ travel, filteredSegments, ...props }: Props) {
  const { currentSegment: segment, currentTickets: tickets } = props;
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const event = travel.infoService?.segmentsDelayEvents[Number(segment?.id)]?.departure;
  const departure = markedStation(segment, 'departureStation', event?.blocked);

  return (
    <Column paddingTop="xs">
      <Text uppercase role="heading" size="s" color={grey.darker}>
        {t('journeyResults.detailsTitle')}
      </Text>
      {/* The fold would cut the shadows off at its sides. */}
      <Box paddingHorizontal="xxxs">
        <SegmentTimingList
          showServiceName
          presentation="shadowed"
          segments={travel.segments}
          segmentsDelayEvents={travel.infoService?.segmentsDelayEvents}
          segmentsPlatforms={travel.infoService?.segmentsPlatforms}
          segmentsStops={travel.infoService?.segmentsStops}
        />
      </Box>
      {!tickets?.passengers && props.travelLoading ? <LoadingLine /> : null}
      {segment && tickets?.passengers?.length ? (
        <>
          <Dividers.Horizontal />
          {filteredSegments.length > 1 ? (
            <InputSelect
              data={filteredSegments}
              keyExtractor={({ id }) => id}
              labelExtractor={labelOf}
              selectedValue={labelOf(segment)}
              onChange={chosen => props.setCurrentSegmentIndex(filteredSegments.indexOf(chosen))}
            />
          ) : null}
          <PassengerTickets
            key={segment.id}
            tickets={tickets}
            canBoard={!departure.isDisruptedStation}
            isZentaPlus={segment.productFamilyId === 'PLUS'}
            isZentaSlow={isClassicSpeed(segment)}
            bookingBabyCount={travel.nbBabies}
          />
        </>
      ) : null}
    </Column>
  );
}

const Column = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;
