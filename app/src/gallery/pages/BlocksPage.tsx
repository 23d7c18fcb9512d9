import { Utils } from '@zenta/core';
import { useState } from 'react';
import type { CalendarView } from '#app/components/calendar/CalendarViewToggle';
import type { SeatKind } from '#app/components/seats/SeatMapLegend';
import { Box, Row } from '#app/design-system/primitives';
import {
  AddLuggage,
  AfterSaleCancelLink,
  ButtonTravelersSummary,
  CalendarDay,
  CalendarViewHeader,
  CalendarViewToggle,
  Countdown,
  EmptyCalendarDay,
  LegalNotice,
  PhysicalRemainingSeatsInfo,
  SeatMapLegend,
  TrafficInfoNoResult,
  UserDisclaimer,
  WheelchairInfo,
} from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

const DAYS = [
  { disabled: true },
  {},
  { price: 0 },
  { price: 19, isBestPrice: true },
  { price: 25, isPromo: true },
  { price: 129.99 },
  { price: 39, selected: true, isPromo: true },
  { price: 45.5, highlighted: true },
];

const SEAT_KINDS = {
  FR_SOLO: { color: '#E5B142', price: 7 },
  FR_PLUG: { color: '#6FB557', price: 3 },
  FR_STANDARD: { color: '#0096CA', price: 0 },
};

export function BlocksPage() {
  const [shown, report] = useReport();
  const [view, setView] = useState<CalendarView>();
  const [filter, setFilter] = useState<SeatKind>('FR_PLUG');
  const [expiry] = useState(() => Utils.clock.now().getTime() + 270_000);

  return (
    <Page>
      <Specimen title="ButtonTravelersSummary">
        <ButtonTravelersSummary label="Voyageurs" values={{ adults: 2, nbBabies: 1 }} />
        <ButtonTravelersSummary
          leftText="Qui"
          clickable={false}
          values={{ adults: 6, children: 3, pets: 1, wheelchairUser: true }}
        />
      </Specimen>
      <Specimen title="Calendar" ground="page">
        <Box>
          <CalendarViewToggle active={view} onChange={setView} />
          <CalendarViewHeader
            title="mai 2026"
            disablePrevious
            onPrevious={report}
            onNext={report}
          />
          <Row wrapped centeredContent style={{ backgroundColor: 'white' }}>
            <EmptyCalendarDay />
            {DAYS.map((day, index) => (
              <CalendarDay key={index} date={`2026-05-1${index}`} {...day} />
            ))}
          </Row>
          {shown}
        </Box>
      </Specimen>
      <Specimen title="Countdown">
        <Countdown duration={5} expiryTimestamp={expiry} />
        <AfterSaleCancelLink />
      </Specimen>
      <Specimen title="SeatMapLegend" ground="page">
        <SeatMapLegend
          seatInfos={SEAT_KINDS}
          seatsFilter={filter}
          applySeatsFilter={setFilter}
          noFilteredSeatsAvailable={filter === 'FR_PLUG'}
        />
        <SeatMapLegend
          isOneFloorCarriage
          seatInfos={{ FR_STANDARD: SEAT_KINDS.FR_STANDARD }}
          applySeatsFilter={setFilter}
        />
      </Specimen>
      <Specimen title="Legal texts">
        <LegalNotice userPreferencesIsKnown />
        <WheelchairInfo />
        <UserDisclaimer />
      </Specimen>
      <Specimen title="Packages">
        <AddLuggage onPress={() => report('luggage')} />
        <PhysicalRemainingSeatsInfo physicalRemainingSeats={3} />
      </Specimen>
      <Specimen title="TrafficInfoNoResult" ground="page">
        <TrafficInfoNoResult goBack={() => report('back')} />
      </Specimen>
    </Page>
  );
}
