import { useLinkTo } from '@react-navigation/native';
import { type APITypes, type TrafficInfoTypes, Utils } from '@zenta/core';
import { SegmentTiming } from '#app/components/journey/timing/SegmentTiming';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Box, RoundedBox, Row, Text } from '#app/design-system/primitives';
import { Button, ExpandableBox } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { TrainOverview } from './TrainOverview';

type Train = TrafficInfoTypes.TrafficInfoService;

export function TrafficInfoServiceItem({ train }: { train: Train }) {
  const { t } = useIntl();
  const texts = t('trafficInfo.journeyList');
  const linkTo = useLinkTo();
  const { stops, serviceName, circulationDate } = train;
  const [departureStop, arrivalStop] = [stops[0], stops.at(-1)];
  if (!departureStop || !arrivalStop) return null;

  const ends = { departureStop, arrivalStop };
  const number = t('trafficInfo.journeyList.trainNumber', { trainNumber: serviceName });
  const isZentaSlow = train.serviceTypeCode === 'ZENTA_LC';
  const searchLink = Utils.trafficInfo.generateJourneySearchDeeplink({ circulationDate, ...ends });

  return (
    <RoundedBox>
      <ExpandableBox
        noBlock
        rightArrow
        subject={number}
        showDetailButtonPosition="top"
        openLabel={texts.moreDetailsToggle}
        closeLabel={texts.hideDetailsToggle}
        visibleContent={<TrainOverview {...ends} {...{ stops, serviceName, isZentaSlow }} />}
      >
        <Box margin="xxs">
          <Text uppercase role="heading" size="s" weight={500}>
            {texts.journeyDetailsTitle}
          </Text>
        </Box>
        {/* The fold cuts off what overflows it, and the card's shadow needs room. */}
        <Box padding="xxs" paddingTop="xxxs">
          <SegmentTiming.Vertical
            hideOnTimeTrainBadge
            presentation="shadowed"
            stopList={stops}
            serviceName={serviceName}
            isZentaSlow={isZentaSlow}
            {...timingOf(departureStop, arrivalStop)}
          />
        </Box>
      </ExpandableBox>
      {train.showDeeplinkResult ? (
        <Row centeredContent marginTop="xs">
          <Button
            label={texts.bookMyTicket}
            accessibilityLabel={withPause(texts.bookMyTicket, number)}
            onPress={() => linkTo(`/fr-FR/${searchLink}`)}
          />
        </Row>
      ) : null}
    </RoundedBox>
  );
}

const timingOf = (from: APITypes.ServiceStop, to: APITypes.ServiceStop) => ({
  departureStation: { name: from.station.name, departureTimestamp: from.departure.time },
  arrivalStation: { name: to.station.name, arrivalTimestamp: to.arrival.time },
  delayEvent: { departure: from.departure, arrival: to.arrival },
  platforms: { departure: from.platform, arrival: to.platform },
});
