import { type APITypes, type BookingTypes, Constants } from '@zenta/core';
import type { ComponentProps } from 'react';
import { SegmentsBadge } from '#app/components/journey/SegmentsBadge';
import { SegmentTiming } from '#app/components/journey/timing/SegmentTiming';
import type { SegmentTimingList } from '#app/components/journey/timing/SegmentTimingList';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Link } from '#app/design-system/links/Link';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { InfoNotice } from '#app/design-system/notices/InfoNotice';
import { Box, Icon, PlatformLabel, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export type TravelOverviewProps = {
  /** The segments of a booking or of a search result. */
  segments: ComponentProps<typeof SegmentTimingList>['segments'] &
    ComponentProps<typeof SegmentsBadge>['segments'];
  /** Tells the links of two journeys apart. */
  direction?: APITypes.Direction;
  serviceInfo?: BookingTypes.ServiceInfoSummary;
  showServiceName?: boolean;
  isPendingResale?: boolean;
  onCancelResale?(): void;
  onAddLuggage?(): void;
  /** The traveller's rights when a connection is missed. */
  shouldDisplayDelayedSegment?: boolean;
};

/** The part of a recap that stays visible while its details are closed. */
export function TravelOverview({ segments, serviceInfo, ...props }: TravelOverviewProps) {
  const { t } = useIntl();
  const { onAddLuggage, direction } = props;
  const addOptions = t('cartSummary.addRemoveOptionsLink');
  const hasConnection = segments.length > 1;
  const hasBadge = hasConnection || props.showServiceName;
  const platform = serviceInfo?.travelPlatform;

  return (
    <Column paddingTop="xs">
      {props.isPendingResale ? <PendingResale onCancelResale={props.onCancelResale} /> : null}
      <SegmentTiming.Horizontal segments={segments} serviceInfo={serviceInfo} />
      {hasBadge || platform ? (
        <Spread centeredAlign wrapped>
          {hasBadge ? <SegmentsBadge segments={segments} /> : null}
          {platform ? <PlatformLabel platform={platform} /> : null}
        </Spread>
      ) : null}
      {serviceInfo ? <LiveStatus summary={serviceInfo.delayEventSummary} /> : null}
      {onAddLuggage ? (
        <Link
          centered
          accessibilityLabel={withPause(addOptions, direction && t(`common.${direction}Travel`))}
          onPress={() => onAddLuggage()}
        >
          {addOptions}
        </Link>
      ) : null}
      {props.shouldDisplayDelayedSegment && hasConnection ? <ConnectionRights /> : null}
    </Column>
  );
}

function PendingResale({ onCancelResale }: Pick<TravelOverviewProps, 'onCancelResale'>) {
  const { t } = useIntl();

  return (
    <BadgeText paddingTop="xxs">
      <Text size="s">
        {t('cartSummary.pendingResale')}
        {onCancelResale ? (
          <Link asText size="s" onPress={() => onCancelResale()}>
            {t('cartSummary.cancelResale')}
          </Link>
        ) : null}
      </Text>
    </BadgeText>
  );
}

function LiveStatus({ summary }: { summary?: BookingTypes.DelayEventSummary }) {
  if (summary?.isCorrespondanceDelayed)
    return <InfoNotice noHorizontalPadding isCorrespondanceDelayed />;
  return <InfoNotice noHorizontalPadding {...summary} {...summary?.event} />;
}

function ConnectionRights() {
  const texts = useIntl().t('cartSummary');
  const { grey, secondary } = useTheme().colors;

  return (
    <Row>
      <Icon onLeft name="highlight24" size={24} color={secondary.main} />
      <Filling>
        <Text size="s" weight="medium">
          {texts.legalInfos}
        </Text>
        <Text size="s" color={grey.darker}>
          {texts.delayedSegmentInfos}
          <Link asText size="s" href={Constants.URLS.PRR_LATE_CORRESP}>
            {texts.delayedInfosLink}
          </Link>
          {FULL_STOP}
        </Text>
      </Filling>
    </Row>
  );
}

const FULL_STOP = '.';

const Column = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;

const Spread = styled(Row)`
  justify-content: space-between;
  gap: ${activeTheme.spaces.xxs}px;
`;

const Filling = styled.View`
  flex: 1;
`;
