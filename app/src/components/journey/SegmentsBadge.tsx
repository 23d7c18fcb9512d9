import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { connectionText } from './connectionText';
import { isClassicSpeed, speedColorOf, type Train } from './speed';

type Props = { segments: readonly (Train & { serviceName: string })[] };

/** One logo for each train, then the train's number or the number of connections. */
export function SegmentsBadge({ segments }: Props) {
  const { t } = useIntl();
  const { colors, spaces } = useTheme();

  return (
    <Frame centeredAlign padding="xxxs">
      {segments.map(isClassicSpeed).map((isSlow, index) => (
        <Icon
          key={index}
          name="logoFull126"
          size={14}
          color={colors[speedColorOf(isSlow)].main}
          onLeft={spaces.xxxs}
          accessible
          accessibilityLabel={t(`journeyResults.${isSlow ? 'classicSpeedName' : 'highSpeedName'}`)}
        />
      ))}
      <Text size="s">
        {connectionText(t, segments) ??
          t('cartSummary.serviceNameNumber', { serviceName: segments[0]?.serviceName })}
      </Text>
    </Frame>
  );
}

const Frame = styled(Row)`
  align-self: flex-start;
  border-radius: 8px;
  background-color: ${activeTheme.colors.grey.background};
`;
