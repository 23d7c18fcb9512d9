import { Utils } from '@zenta/core';
import { ErrorMessageBadge } from '#app/components/journey/ErrorMessageBadge';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { Box, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { SegmentsBadge, BadgeText, InfoNotice } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { FirstTrainSummary } from './FirstTrainSummary';
import { isDrawable, nextDepartureModel, type NextDepartureTrip } from './nextDepartureModel';
import { TripTimes } from './TripTimes';

type Props = { travel: NextDepartureTrip; isOpen: boolean };

export function NextDepartureHeader({ travel, isOpen }: Props) {
  if (!isDrawable(travel)) return null;
  const { isOnTime, delay, disruption, firstTrain, ...ends } = nextDepartureModel(travel, isOpen);

  return (
    <>
      <DayBand travel={travel} />
      <TripTimes travel={travel} {...ends} />
      <Notices marginBottom={isOpen ? 'xxs' : 0}>
        <Badges centeredAlign wrapped>
          <SegmentsBadge segments={travel.segments} />
          {isOnTime ? <InfoNotice /> : null}
        </Badges>
        {delay ? <InfoNotice noHorizontalPadding {...delay} /> : null}
        {disruption ? <ErrorMessageBadge {...disruption} /> : null}
        {firstTrain ? <FirstTrainSummary segment={firstTrain} /> : null}
      </Notices>
    </>
  );
}

function DayBand({ travel: { departure, infoService } }: Pick<Props, 'travel'>) {
  const { t, currentLocale = '' } = useIntl();
  const { common, primary } = useTheme().colors;
  const platform = infoService?.travelPlatform;
  const day = Utils.clock.inParis(departure.departureTimestamp).locale(currentLocale);

  return (
    <Band centeredAlign wrapped>
      <Text weight="bold" color={common.white}>
        {capitalizeFirstLetter(day.format('dddd Do MMMM YYYY'))}
      </Text>
      {platform ? (
        <BadgeText noBorder badgeType="neutral">
          <Row centeredAlign paddingTop="xxxs">
            <Icon onLeft={4} name="train16" size={12} color={primary.main} />
            <Text size="s" weight={500}>
              {t('journeySearch.nextDepartureTripCard.serviceInfo.platformNumber', { platform })}
            </Text>
          </Row>
        </BadgeText>
      ) : null}
    </Band>
  );
}

// Pulled out to the card's edges. High enough for the platform, which comes later.
const Band = styled(Row)`
  justify-content: space-between;
  align-content: center;
  gap: ${activeTheme.spaces.xxs}px;
  min-height: 48px;
  margin: -${activeTheme.spaces.xs}px -${activeTheme.spaces.xs}px 0;
  padding: ${activeTheme.spaces.xxs}px ${activeTheme.spaces.xs}px;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  background-color: ${activeTheme.colors.secondary.main};
`;

const Notices = styled(Box)`
  gap: ${activeTheme.spaces.xxs}px;
`;

const Badges = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;
