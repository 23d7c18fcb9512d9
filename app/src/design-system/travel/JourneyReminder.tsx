import type { Ref } from 'react';
import type { View } from 'react-native';
import { Icon, type IconName, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

export type Place = { name?: string; description?: string | null };

type PlacesProps = {
  origin?: Place;
  destination?: Place;
  centered?: boolean;
  isSmall?: boolean;
  /** The percentage of the width that each place may take. */
  containerMaxWidth?: number;
  /** The colour of the arrow. */
  iconColor?: string;
};

type Props = PlacesProps & {
  icon?: IconName;
  iconAccessibilityLabel?: string;
  iconAccessibleRef?: Ref<View>;
  onPress?: () => void;
};

/** The line from an origin to a destination. */
export function JourneyReminder(props: Props) {
  const { icon, iconAccessibilityLabel, iconAccessibleRef, onPress, ...places } = props;
  const { primary } = useTheme().colors;

  const content = (
    <>
      <Places {...places} />
      {icon ? (
        <Trailing
          ref={iconAccessibleRef}
          accessible
          role="button"
          accessibilityLabel={iconAccessibilityLabel}
        >
          <Icon name={icon} size={24} color={primary.main} />
        </Trailing>
      ) : null}
    </>
  );
  if (!onPress) return <Row centeredAlign>{content}</Row>;

  // With an icon, the icon is the button for keyboard and screen reader. Its press bubbles to the
  // line.
  const reach = icon
    ? ({ accessible: false, tabIndex: -1 } as const)
    : ({ role: 'button' } as const);
  return (
    <PressableLine {...reach} onPress={onPress}>
      {content}
    </PressableLine>
  );
}

const spoken = (place?: Place) => `${place?.name ?? ''} ${place?.description ?? ''}`;

function Places(props: PlacesProps) {
  const { origin, destination, centered, isSmall, containerMaxWidth = 50, iconColor } = props;
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  // Half the width would break a name in large type, so the destination may take its own line.
  const isWrapped = useIsLargeType();

  const draw = (place?: Place) => (
    <PlaceBox $maxPercent={isWrapped ? 100 : containerMaxWidth}>
      <Text weight={500} size={isSmall ? 's' : 'm'} numberOfLines={3}>
        {place?.name}
      </Text>
      {place?.description ? (
        <Text size="s" color={grey.darker}>
          {place.description}
        </Text>
      ) : null}
    </PlaceBox>
  );

  return (
    <Line
      centeredAlign
      centeredContent={centered}
      wrapped={isWrapped}
      accessible
      accessibilityLabel={t('common.accessibility.fromTo', {
        from: spoken(origin),
        to: spoken(destination),
      })}
    >
      {draw(origin)}
      <Arrow>
        <Icon
          name={isSmall ? 'arrowSimpleSmall16' : 'arrowSimple16'}
          color={iconColor ?? grey.dark}
        />
      </Arrow>
      {draw(destination)}
    </Line>
  );
}

const PressableLine = styled(Touchable)`
  flex-direction: row;
  align-items: center;
`;

const Line = styled(Row)`
  flex-grow: 1;
  flex-shrink: 1;
`;

const PlaceBox = styled.View<{ $maxPercent: number }>`
  flex-shrink: 1;
  max-width: ${({ $maxPercent }) => $maxPercent}%;
`;

const Arrow = styled.View`
  min-width: 10px;
  margin-horizontal: ${activeTheme.spaces.xs}px;
`;

const Trailing = styled.View`
  padding-left: ${activeTheme.spaces.xxs}px;
`;
