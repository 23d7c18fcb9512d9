import type { APITypes } from '@zenta/core';
import { memo, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { SegmentTimingList } from '#app/components/journey/timing/SegmentTimingList';
import { withPause } from '#app/design-system/accessibility/spoken';
import { ExpandableBox } from '#app/design-system/folding/ExpandableBox';
import { useTravelTimes } from '#app/design-system/hooks/useTravelTimes';
import { Box, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import type { UnavailableJourneyActions } from './journeyActions';
import { JourneyCardInfo } from './JourneyCardInfo';
import { journeyCardModel } from './journeyCardModel';
import { DIMMED, JourneyCardUnavailableInfo } from './JourneyCardUnavailableInfo';
import type { ShownJourney } from './JourneyDuration';
import { BasicBlock, InitialBlock, PromoBlock, VedereviroBlock } from './PriceBlocks';

type Props = UnavailableJourneyActions & {
  service: APITypes.Service;
  /** The journey that the traveller is exchanging. */
  initial?: boolean;
  hasLeft?: boolean;
  onPress(service: APITypes.Service): void;
  containerScrollRef?: RefObject<ScrollView | null>;
  itemListAccessibleLabel: string;
};

export const JourneyCard = memo(function JourneyCard({
  service,
  initial,
  hasLeft,
  onPress,
  containerScrollRef,
  itemListAccessibleLabel,
  ...actions
}: Props) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const times = useTravelTimes(service);
  const offersResale = !!actions.onPressVedereviroInscription;
  const model = journeyCardModel(service, { initial, hasLeft, offersResale });
  const facts = { service, model, duration: times.travelInfo };
  const { unavailable } = model;
  const press = { role: 'button', disabled: unavailable, onPress: () => onPress(service) } as const;

  const summary = (
    <>
      <PressArea {...press} testID={`JourneyItem-${service.id}`} $fillsCard={!unavailable}>
        <Head style={unavailable ? DIMMED : undefined}>
          <Stops>
            <Stop
              time={times.departureTime}
              station={service.departureStation.name}
              spoken={`${itemListAccessibleLabel} ${times.departureAccessibilityLabel}`}
            />
            <Stop
              time={times.arrivalTime}
              station={service.arrivalStation.name}
              spoken={withPause(times.arrivalAccessibilityLabel)}
            />
          </Stops>
          <Prices {...facts} />
        </Head>
        {unavailable ? null : <JourneyCardInfo {...facts} />}
      </PressArea>
      {/* Outside the press area: a disabled button would disable the buttons inside it. */}
      {unavailable ? <JourneyCardUnavailableInfo {...facts} {...actions} /> : null}
      {model.canUnfold ? <Box marginTop="xs" /> : null}
    </>
  );

  return (
    <ExpandableBox
      rightArrow
      subject={times.departureAccessibilityLabel}
      showDetailButtonPosition="top"
      openLabel={t('journeyResults.showDetails')}
      closeLabel={t('journeyResults.hideDetails')}
      alwaysOpened={!model.canUnfold}
      disabled={unavailable}
      containerScrollRef={containerScrollRef}
      visibleContent={summary}
    >
      <Touchable {...press} testID={`JourneyItem-Expanded-${service.id}`}>
        <Box marginTop="xs" marginBottom="xxs">
          <Text size="s" uppercase color={grey.darker}>
            {t('journeyResults.detailsTitle')}
          </Text>
        </Box>
        <SegmentTimingList segments={service.segments} presentation="flat" />
      </Touchable>
    </ExpandableBox>
  );
});

function Stop({ time, station, spoken }: Record<'time' | 'station' | 'spoken', string>) {
  const isStacked = useIsLargeType();

  return (
    <StopLine accessibilityLabel={spoken} style={isStacked ? STACKED : undefined}>
      <Time weight="medium">{time}</Time>
      <Text style={!isStacked && REMAINING_WIDTH}>{station}</Text>
    </StopLine>
  );
}

function Prices({ service, model: { priceBlocks } }: ShownJourney) {
  const { price, isBestPrice, promoMessage, vedereviro } = service;

  return (
    <PriceColumn>
      {priceBlocks.includes('initial') ? <InitialBlock /> : null}
      {priceBlocks.includes('vedereviro') ? <VedereviroBlock vedereviro={vedereviro} /> : null}
      {priceBlocks.includes('basic') ? (
        <BasicBlock price={price} isBestPrice={isBestPrice} />
      ) : null}
      {priceBlocks.includes('promo') ? (
        <PromoBlock price={price} promoMessage={promoMessage} />
      ) : null}
    </PriceColumn>
  );
}

// It reaches over the card's padding, so that a press near the edge counts too.
const PressArea = styled(Touchable)<{ $fillsCard: boolean }>`
  margin: ${({ theme, $fillsCard }) => ($fillsCard ? -theme.spaces.xs : 0)}px;
  padding: ${({ theme, $fillsCard }) => ($fillsCard ? theme.spaces.xs : 0)}px;
  border-radius: 12px;
`;

const Head = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;

const Stops = styled.View`
  flex: 1;
  gap: ${activeTheme.spaces.xxxs}px;
`;

const STACKED = { flexDirection: 'column', gap: 0 } as const;
const REMAINING_WIDTH = { flex: 1 };

const StopLine = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;

const Time = styled(Text)`
  flex-shrink: 0;
  min-width: 52px;
`;

const PriceColumn = styled.View`
  max-width: 30%;
  align-items: flex-end;
`;
