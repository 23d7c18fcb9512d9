import { Icon, PlatformLabel, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { speedColorOf } from '../speed';

type Props = {
  duration: string;
  isZentaSlow?: boolean;
  serviceName?: string;
  /** Writes the number without the word "train". */
  isShort: boolean;
  platform?: string | null;
};

/** How long the ride takes, on which train, from which platform. */
export function ServiceLine({ duration, isZentaSlow, serviceName, isShort, platform }: Props) {
  const { t } = useIntl();
  const { colors, spaces } = useTheme();
  const icon = { color: colors[speedColorOf(isZentaSlow)].main, onLeft: spaces.xxxs };

  const speed = t(isZentaSlow ? 'cartSummary.serviceTypeClassic' : 'cartSummary.serviceTypeZenta');
  const number = t(`cartSummary.${isShort ? 'serviceNameNumber' : 'serviceName'}`, { serviceName });

  return (
    <Line centeredAlign wrapped>
      <Row centeredAlign>
        <Icon
          {...icon}
          name="clock16"
          size={10}
          accessible
          accessibilityLabel={t('common.accessibility.duration')}
        />
        <Text size="xs" color={icon.color}>
          {duration}
        </Text>
      </Row>
      <Row centeredAlign shrinked>
        <Icon {...icon} name="logoFull126" size={14} />
        <Service size="xs">{serviceName ? `${speed} | ${number}` : speed}</Service>
      </Row>
      {platform ? <PlatformLabel platform={platform} /> : null}
    </Line>
  );
}

const Line = styled(Row)`
  column-gap: ${activeTheme.spaces.xxs}px;
  row-gap: ${activeTheme.spaces.xxxs}px;
`;

const Service = styled(Text)`
  flex-shrink: 1;
`;
