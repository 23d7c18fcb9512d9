import type { APITypes } from '@zenta/core';
import { connectionText } from '#app/components/journey/connectionText';
import { isClassicSpeed, speedColorOf } from '#app/components/journey/speed';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { JourneyCardModel } from './journeyCardModel';

export type ShownJourney = { service: APITypes.Service; model: JourneyCardModel; duration: string };

/** How long the journey takes, and on which trains. */
export function JourneyDuration({ service: { segments }, model, duration }: ShownJourney) {
  const { t } = useIntl();
  const { colors } = useTheme();

  const colorOf = (isClassic: boolean) =>
    model.unavailable ? colors.grey.darker : colors[speedColorOf(isClassic)].main;
  const color = colorOf(model.isZentaSlow);
  const offerType =
    connectionText(t, segments) ?? (model.speedName && t(`journeyResults.${model.speedName}`));

  return (
    <Facts centeredAlign wrapped shrinked>
      <Fact centeredAlign>
        <Icon
          name="clock16"
          size={12}
          color={color}
          accessibilityLabel={t('common.accessibility.duration')}
        />
        <Text size="s" color={color} accessibilityLabel={withPause(duration)}>
          {duration}
        </Text>
      </Fact>
      <Fact centeredAlign shrinked>
        {segments.map(segment => (
          <Icon
            key={segment.id}
            name="logoFull8"
            size={12}
            color={colorOf(isClassicSpeed(segment))}
            accessibilityLabel={t('common.accessibility.logo')}
          />
        ))}
        <Text size="s" color={colors.grey.darker}>
          {offerType}
        </Text>
      </Fact>
    </Facts>
  );
}

const Facts = styled(Row)`
  column-gap: 12px;
`;

const Fact = styled(Row)`
  gap: ${activeTheme.spaces.xxxs}px;
`;
