import type { BookingTypes, CartDetailsTypes } from '@zenta/core';
import { Passengers, type SeatMapRenderProps } from '@zenta/seat-map';
import { type PropsWithChildren, useRef } from 'react';
import { ScrollView } from 'react-native';
import { AfterSaleCountdown } from '#app/components/after-sale/AfterSaleCountdown';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';
import { SeatMapFooter, type SeatMapFooterProps } from './SeatMapFooter';
import { SeatMapLegend } from './SeatMapLegend';
import { SeatRecapLine } from './SeatRecapLine';
import { TrainPlan } from './TrainPlan';

export type SeatMapPageProps = SeatMapFooterProps & {
  expiryTimestamp?: string;
  segments?: CartDetailsTypes.CartSegment[];
  currentSegmentIndex: number;
  previousSegmentsSeatRecap: BookingTypes.SegmentSeatRecap[];
  nextSegmentsSeatRecap: BookingTypes.SegmentSeatRecap[];
  handleEditSegment(segmentIndex: number): void;
};

type Props = PropsWithChildren<
  SeatMapPageProps & { map: SeatMapRenderProps; isOneFloorCarriage?: boolean }
>;

/** The page's content once the map has loaded. Its children are laid over the plan. */
export function SeatMapPage(props: Props) {
  const { map, segments = [], isOneFloorCarriage, expiryTimestamp } = props;
  const { t } = useIntl();
  const page = useRef<ScrollView>(null);
  const carriages = useRef<ScrollView>(null);
  const segment = segments[props.currentSegmentIndex];
  const displayPrices = !segment?.isZentaPlus;

  const reset = () => {
    map.reset();
    for (const { current } of [page, carriages]) current?.scrollTo({ y: 0, animated: true });
  };

  // In large type these scroll with the plan, or they would leave it no room.
  const isLargeType = useIsLargeType();
  const earlierTrains = props.previousSegmentsSeatRecap.map(recap => (
    <SeatRecapLine
      key={recap.segmentIndex}
      seatRecap={recap}
      colorsBySeatCode={map.colorsBySeatCode}
      onEdit={() => props.handleEditSegment(recap.segmentIndex)}
    />
  ));
  const thisTrain =
    segment && segments.length > 1 ? <SeatMapSegmentHeader segment={segment} /> : null;
  const laterTrains = props.nextSegmentsSeatRecap.map(recap => (
    <SeatRecapLine
      key={recap.segmentIndex}
      hideAvailableSeat
      seatRecap={recap}
      colorsBySeatCode={map.colorsBySeatCode}
    />
  ));

  return (
    <Fill>
      {isLargeType ? null : earlierTrains}
      <Band paddingHorizontal="xs" paddingVertical="xxs">
        {isLargeType ? null : thisTrain}
        <Passengers
          accessibilityLabel={t('seatMap.passengerBlock')}
          wordings={{ carriage: t('seatMap.carriage'), carriageShort: t('seatMap.carriageShort') }}
          displayPrices={displayPrices}
        />
      </Band>
      <AfterSaleCountdown expiryTimestamp={expiryTimestamp} />
      <Fill>
        <ScrollView ref={page}>
          {isLargeType && thisTrain ? (
            <>
              {earlierTrains}
              <Band paddingHorizontal="xs" paddingTop="xxs">
                {thisTrain}
              </Band>
            </>
          ) : null}
          <SeatMapLegend
            {...map}
            seatInfos={map.seatsForSelectedPassenger}
            displayPrices={displayPrices}
            isOneFloorCarriage={isOneFloorCarriage}
          />
          <TrainPlan {...map} carriagesRef={carriages} />
          {isLargeType ? laterTrains : null}
        </ScrollView>
        {props.children}
      </Fill>
      {isLargeType ? null : laterTrains}
      <SeatMapFooter {...props} displayPrices={displayPrices} onReset={reset} />
    </Fill>
  );
}

function SeatMapSegmentHeader({
  segment: { origin, destination },
}: {
  segment: CartDetailsTypes.CartSegment;
}) {
  const { t } = useIntl();

  return (
    <Box marginBottom="xxs" paddingHorizontal="xxxs">
      <Text weight={600}>{t('seatMap.seatForTrip')}</Text>
      <JourneyReminder
        isSmall
        origin={{ name: origin.synonym }}
        destination={{ name: destination.synonym }}
      />
    </Box>
  );
}

const Fill = styled.View`
  flex: 1;
`;

const Band = styled(Box)`
  border-bottom-width: 1px;
  border-bottom-color: ${activeTheme.colors.grey.lighter};
  background-color: ${activeTheme.colors.common.white};
`;
