import { useLinkTo } from '@react-navigation/native';
import { type APITypes, type TrafficInfoTypes, Utils } from '@zenta/core';
import { useDeparted } from '#app/components/journey/useDeparted';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Box, RoundedBox, Row, Text } from '#app/design-system/primitives';
import { Button, ExpandableBox, SegmentTiming } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { TrainOverview } from './TrainOverview';

type Train = TrafficInfoTypes.TrafficInfoService;

export function TrafficInfoServiceItem({ train }: { train: Train }) {
  const { t } = useIntl();
  const texts = t('trafficInfo.journeyList');
  const { stops, serviceName } = train;
  const [departureStop, arrivalStop] = [stops[0], stops.at(-1)];
  if (!departureStop || !arrivalStop) return null;

  const ends = { departureStop, arrivalStop };
  const number = t('trafficInfo.journeyList.trainNumber', { trainNumber: serviceName });
  const isZentaSlow = train.serviceTypeCode === 'ZENTA_LC';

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
      {train.showDeeplinkResult ? <BookButton train={train} {...ends} number={number} /> : null}
    </RoundedBox>
  );
}

type Ends = { departureStop: APITypes.ServiceStop; arrivalStop: APITypes.ServiceStop };

/** Searches the train's journey, until it leaves. */
function BookButton({ train, number, ...ends }: Ends & { train: Train; number: string }) {
  const { bookMyTicket } = useIntl().t('trafficInfo.journeyList');
  const linkTo = useLinkTo();
  const { circulationDate } = train;
  const searchLink = Utils.trafficInfo.generateJourneySearchDeeplink({ circulationDate, ...ends });
  // By the timetable, as in the search results, where a late train is no longer sold.
  const departureTimestamp = ends.departureStop.departure.time;
  if (useDeparted([{ departureStation: { departureTimestamp } }]).length > 0) return null;

  return (
    <Row centeredContent marginTop="xs">
      <Button
        label={bookMyTicket}
        accessibilityLabel={withPause(bookMyTicket, number)}
        onPress={() => linkTo(`/fr-FR/${searchLink}`)}
      />
    </Row>
  );
}

const timingOf = (from: APITypes.ServiceStop, to: APITypes.ServiceStop) => ({
  departureStation: { name: from.station.name, departureTimestamp: from.departure.time },
  arrivalStation: { name: to.station.name, arrivalTimestamp: to.arrival.time },
  delayEvent: { departure: from.departure, arrival: to.arrival },
  platforms: { departure: from.platform, arrival: to.platform },
});
