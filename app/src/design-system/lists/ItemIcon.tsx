import { Box, Icon, type IconName } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

const SIZES = { small: 16, big: 24, extraLarge: 62 };

export type ItemIconProps = {
  iconName?: IconName;
  iconColor?: string;
  iconFillColor?: string;
  iconSize?: keyof typeof SIZES;
  /** Puts the icon on a tile. */
  iconBackgroundColor?: string;
  iconOnLeft?: boolean;
  selected?: boolean;
  isAddPassenger?: boolean;
};

export function ItemIcon(props: ItemIconProps) {
  const { iconName, iconSize = 'small', iconBackgroundColor, iconOnLeft = true } = props;
  const { colors, spaces } = useTheme();
  if (!iconName) return null;

  // The texts of rows with small and with big icons begin on one line.
  const alignedGap = iconSize === 'big' ? spaces.xs : spaces.xs + SIZES.big - SIZES.small;
  const gap = props.isAddPassenger && iconSize !== 'big' ? spaces.xxs : alignedGap;

  const icon = (
    <Icon
      name={iconName}
      size={SIZES[iconSize]}
      color={props.iconColor ?? (props.selected ? colors.primary.dark : colors.grey.dark)}
      fill={props.iconFillColor}
    />
  );

  return (
    <Box style={{ marginRight: iconOnLeft ? gap : 0 }}>
      {iconBackgroundColor ? (
        <Tile padding="xxs" style={{ backgroundColor: iconBackgroundColor }}>
          {icon}
        </Tile>
      ) : (
        icon
      )}
    </Box>
  );
}

const Tile = styled(Box)`
  width: 75px;
  height: 75px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.spaces.xxs}px;
`;
