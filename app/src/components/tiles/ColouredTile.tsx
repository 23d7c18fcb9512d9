import { Icon, type IconName, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { type SplitPrice, TilePrice } from './TilePrice';

type Props = {
  icon?: IconName;
  price?: SplitPrice;
  text?: string;
  underlinedText?: string;
  primaryText?: string;
  secondaryText?: string;
  isSecondary?: boolean;
  /** Visual only: the tile can still be pressed. */
  disabled?: boolean;
  minHeight?: number;
  /** Leave it out inside a card that is pressable as a whole. */
  onPress?(): void;
};

/** The left part of a `TileCard`. */
export function ColouredTile({ icon, price, minHeight = 120, onPress, ...props }: Props) {
  const { common, grey, primary, secondary } = useTheme().colors;
  const backgroundColor = props.disabled
    ? grey.light
    : (props.isSecondary ? secondary : primary).main;
  // The tile keeps its width, and a booking number must not break.
  const [small, medium] = [useCappedSize('s'), useCappedSize('m')];
  const pressable = onPress && ({ as: Touchable, role: 'button', onPress } as const);

  return (
    <Tile {...pressable} style={{ backgroundColor, minHeight }}>
      {icon ? <Icon name={icon} size={48} color={common.white} fill={common.white} /> : null}
      {price ? <TilePrice price={price} size="xxl" euroSize="l" color={common.white} /> : null}
      {props.text ? <Line style={medium}>{props.text}</Line> : null}
      {props.underlinedText ? (
        <Underlined uppercase style={medium}>
          {props.underlinedText}
        </Underlined>
      ) : null}
      {props.primaryText ? <Line style={small}>{props.primaryText}</Line> : null}
      {props.secondaryText ? (
        <Line weight={500} style={medium}>
          {props.secondaryText}
        </Line>
      ) : null}
    </Tile>
  );
}

const Tile = styled.View`
  width: 120px;
  align-items: center;
  justify-content: center;
  padding: ${activeTheme.spaces.xxs}px;
  border-radius: 24px 24px 0 24px;
`;

const Line = styled(Text)`
  max-width: 100%;
  color: ${activeTheme.colors.common.white};
  text-align: center;
`;

const Underlined = styled(Line)`
  text-decoration-line: underline;
`;
