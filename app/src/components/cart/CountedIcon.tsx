import type { ThemeTypes } from '@zenta/core';
import { Icon, type IconName, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useTextScale } from '#app/design-system/theme/textScale';

type Props = {
  iconName: IconName;
  count?: number;
  label?: string;
  theme?: ThemeTypes.ColorGroup;
  /** For a label that says the count itself. */
  countShouldNotBeAccessible?: boolean;
};

// Wide enough for the longest word of a label, "divertissement".
const MAX_WIDTH = 84;

export function CountedIcon({ iconName, count, label, theme, countShouldNotBeAccessible }: Props) {
  const { colors } = useTheme();
  const scale = useTextScale();
  const color = theme ? colors[theme].main : colors.grey.darker;
  const backgroundColor = theme ? colors[theme].light : colors.grey.background;

  return (
    <Column accessible={!countShouldNotBeAccessible} style={{ maxWidth: MAX_WIDTH * scale }}>
      <Chip
        centeredAlign
        centeredContent
        aria-hidden={countShouldNotBeAccessible}
        paddingVertical="xxs"
        paddingHorizontal="xxxs"
        marginBottom="xxxs"
        style={{ backgroundColor, minHeight: 18 + 16 * scale }}
      >
        <Icon name={iconName} size={18} color={color} onLeft={count ? 3 : 0} />
        {count ? (
          <Text size="s" weight={500} color={color}>
            {count}
          </Text>
        ) : null}
      </Chip>
      {label ? (
        <Text centered size="s" color={color}>
          {label}
        </Text>
      ) : null}
    </Column>
  );
}

const Column = styled.View`
  align-items: center;
`;

const Chip = styled(Row)`
  min-width: 45px;
  border-radius: 8px;
`;
