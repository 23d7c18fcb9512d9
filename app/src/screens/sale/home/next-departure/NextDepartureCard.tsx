import { useIsFocused } from '@react-navigation/native';
import type { APITypes } from '@zenta/core';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { keepWalletAway } from '#app/components/tickets/keepWalletAway';
import { useFullBrightness } from '#app/components/tickets/useFullBrightness';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { ExpandableBox } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { useScreenView } from '#app/tracking/screenViews';
import { NextDepartureDetails } from './NextDepartureDetails';
import { NextDepartureHeader } from './NextDepartureHeader';
import { isDrawable, type NextDepartureTrip, shownSegmentsOf } from './nextDepartureModel';

export type NextDepartureCardProps = {
  travel: NextDepartureTrip;
  travelLoading: boolean;
  travelTickets: APITypes.TicketSegment[] | null;
  travelPressHandler(travel: NextDepartureTrip): void;
};

const SCREEN_VIEW = {
  template: 'homepage',
  screen_class: '/home-upcoming-booking',
  screen_name: 'app - home upcoming booking',
  funnel_type: '',
};

export function NextDepartureCard({ travel, travelTickets, ...props }: NextDepartureCardProps) {
  const { t } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const [segmentIndex, setSegmentIndex] = useState(0);

  const segments = shownSegmentsOf(travel);
  // The card outlives a trip, and the next one may have fewer trains.
  const currentSegment = segments[segmentIndex] ?? segments[0];
  const currentTickets = currentSegment && travelTickets?.[Number(currentSegment.id)];

  useScreenView(SCREEN_VIEW);
  if (!isDrawable(travel)) return null;

  return (
    <View>
      {isOpen && currentTickets?.passengers?.length ? <ReadyToScan /> : null}
      <Title centered role="heading" size="xl" weight="bold">
        {t('journeySearch.nextDepartureTripCard.title')}
      </Title>
      <ExpandableBox
        rightArrow
        visibleContent={<NextDepartureHeader travel={travel} isOpen={isOpen} />}
        openLabel={t('journeyResults.showDetails')}
        closeLabel={t('journeyResults.hideDetails')}
        buttonLabel={t('journeySearch.nextDepartureTripCard.button')}
        buttonOnPress={() => props.travelPressHandler(travel)}
        onOpen={setIsOpen}
      >
        <NextDepartureDetails
          travel={travel}
          travelLoading={props.travelLoading}
          filteredSegments={segments}
          currentSegment={currentSegment}
          currentTickets={currentTickets}
          setCurrentSegmentIndex={setSegmentIndex}
        />
      </ExpandableBox>
    </View>
  );
}

/** On its own, so that a modal that opens above the card does not draw it again. */
function ReadyToScan() {
  const isFocused = useIsFocused();
  useFullBrightness(isFocused);
  useEffect(() => (isFocused ? keepWalletAway() : undefined), [isFocused]);
  return null;
}

const Title = styled(Text)`
  margin: ${activeTheme.spaces.xxs}px 0 ${activeTheme.spaces.xs}px;
`;
