import { type APITypes, Utils } from '@zenta/core';
import { isClassicSpeed, speedColorOf } from '#app/components/journey/speed';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** The train to look for on the station's board, when the trip has several. */
export function FirstTrainSummary({ segment }: { segment: APITypes.Segment }) {
  const { departureStation, arrivalStation, serviceName } = segment;
  const { t } = useIntl();
  const { colors } = useTheme();
  const isSlow = isClassicSpeed(segment);

  return (
    <Frame centeredAlign wrapped>
      <Text size="s" style={SHRINKING}>
        <Text size="s" weight="bold">
          {Utils.clock.inParis(departureStation.departureTimestamp).format('HH[h]mm')}
        </Text>{' '}
        {t('journeyResults.destinationTo')} {arrivalStation.name}
      </Text>
      <Chip centeredAlign padding="xxxs">
        <Icon
          accessible
          onLeft={4}
          name="logoFull126"
          size={14}
          color={colors[speedColorOf(isSlow)].main}
          accessibilityLabel={t(`journeyResults.${isSlow ? 'classicSpeedName' : 'highSpeedName'}`)}
        />
        <Text size="s">{t('cartSummary.serviceNameNumber', { serviceName })}</Text>
      </Chip>
    </Frame>
  );
}

const Frame = styled(Row)`
  justify-content: space-between;
  gap: ${activeTheme.spaces.xxs}px;
  padding: ${activeTheme.spaces.xxs}px;
  border: 1px solid ${activeTheme.colors.grey.lighter};
  border-radius: 8px;
`;

const SHRINKING = { flexShrink: 1 };

const Chip = styled(Row)`
  border-radius: 8px;
  background-color: ${activeTheme.colors.primary.light};
`;
