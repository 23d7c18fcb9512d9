import type { APITypes, CartDetailsTypes } from '@zenta/core';
import { useState } from 'react';
import { SegmentTiming } from '#app/components/journey/timing/SegmentTiming';
import { markedStation, type Timetable } from '#app/components/journey/timing/timingModel';
import { InputSelect } from '#app/design-system/inputs/InputSelect';
import { LoadingLine } from '#app/design-system/loaders/SmallLoader';
import { BoardingReminder } from '#app/design-system/notices/BoardingReminder';
import { Box, Dividers, RoundedBox, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { longDateOf, useIntl } from '#app/intl';
import { PassengerTickets } from './PassengerTickets';

export type TicketCardProps = {
  /** One for each train of the direction, cancelled trains included. */
  tickets?: readonly APITypes.TicketSegment[];
  bookingNumber?: string;
  isLoadingTickets?: boolean;
  isAccesPlanRoute?: boolean;
  bookingBabyCount?: number;
  segmentsDelayEvents?: Timetable['segmentsDelayEvents'];
};

type Props = TicketCardProps & { segments: readonly CartDetailsTypes.CartSegment[] };

// The short names come with the list of stations, which may be missing without a network.
const labelOf = ({ origin, destination }: CartDetailsTypes.CartSegment) =>
  `${origin.synonym || origin.name} ➔ ${destination.synonym || destination.name}`;

/** One train with its tickets, and the choice of the other trains. */
export function TicketCard({ segments, bookingNumber, ...props }: Props) {
  const { currentLocale } = useIntl();
  const [chosenPosition, choose] = useState<number>();

  const trains = segments
    .map((segment, position) => ({ ...segment, position }))
    .filter(train => !train.isCancelled);
  const train = trains.find(({ position }) => position === chosenPosition) ?? trains[0];
  if (!train) return null;

  const tickets = props.tickets?.[train.position];
  const { departure, arrival } = props.segmentsDelayEvents?.[train.position] ?? {};
  const departureStation = markedStation(train, 'departureStation', departure?.blocked);
  const reference = bookingNumber && `N°${bookingNumber}`;

  return (
    <RoundedBox>
      <Heading wrapped>
        <Day role="heading" weight={500}>
          {longDateOf(train.serviceDate, currentLocale)}
        </Day>
        <Text uppercase>{reference}</Text>
      </Heading>
      <Dividers.Horizontal marginVertical="xxs" />
      {train.boardingInfo ? (
        <BoardingReminder boardingInfo={train.boardingInfo} marginBottom="xxs" />
      ) : null}
      {trains.length > 1 ? (
        <Box marginBottom="xs">
          <InputSelect
            data={trains}
            keyExtractor={({ position }) => position}
            labelExtractor={item => labelOf(item)}
            selectedValue={labelOf(train)}
            onChange={({ position }) => choose(position)}
          />
        </Box>
      ) : null}
      <SegmentTiming.Vertical
        presentation="flat"
        departureStation={departureStation}
        arrivalStation={markedStation(train, 'arrivalStation', arrival?.blocked)}
        serviceName={train.serviceName}
        isZentaSlow={train.isZentaSlow}
        isAccesPlanRoute={props.isAccesPlanRoute}
      />
      <Dividers.Horizontal marginVertical="xxs" />
      {tickets?.passengers?.length ? (
        <PassengerTickets
          tickets={tickets}
          canBoard={!departureStation.isDisruptedStation}
          isZentaPlus={train.isZentaPlus}
          isZentaSlow={train.isZentaSlow}
          bookingBabyCount={props.bookingBabyCount}
        />
      ) : (
        !!props.isLoadingTickets && <LoadingLine />
      )}
    </RoundedBox>
  );
}

const Heading = styled(Row)`
  justify-content: space-between;
  column-gap: ${activeTheme.spaces.xxs}px;
`;

const Day = styled(Text)`
  flex-shrink: 1;
  text-transform: capitalize;
`;
