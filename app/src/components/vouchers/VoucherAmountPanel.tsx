import { type SplitPrice, TilePrice } from '#app/components/tiles/TilePrice';
import { Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { Path, Svg } from '#app/phone/drawing/svg';

/** The panel's width, and its minimum height. */
export const AMOUNT_PANEL_SIZE = 136;

type Props = {
  size: number;
  price: SplitPrice;
  code: string;
  codeLabel: string;
  disabled?: boolean;
};

export function VoucherAmountPanel({ size, price, code, codeLabel, disabled }: Props) {
  const { grey, primary, state } = useTheme().colors;
  const color = disabled ? grey.dark : primary.main;
  const [small, medium] = [useCappedSize('s'), useCappedSize('m')];

  return (
    <Panel style={{ height: size }}>
      <Behind>
        <Image
          name="voucherShape"
          size={size}
          color={disabled ? state.disabled.background : primary.light}
        />
      </Behind>
      <TilePrice price={price} size="xl" euroSize="xl" color={color} />
      <Text centered color={color} style={small}>
        {codeLabel}
      </Text>
      <Underline style={{ borderColor: color }}>
        <Text centered selectable weight={500} color={color} style={medium}>
          {code}
        </Text>
      </Underline>
      <VoucherPerforation size={size} />
    </Panel>
  );
}

const DASH_PERIOD = 10;
const DASH_LENGTH = 5;

function VoucherPerforation({ size }: { size: number }) {
  const { grey } = useTheme().colors;
  const dashes = Array.from(
    { length: Math.floor(size / DASH_PERIOD) + 1 },
    (_, index) => `M0 ${index * DASH_PERIOD}h1v${DASH_LENGTH}h-1z`,
  );

  return (
    <Strip aria-hidden>
      <Svg width={1} height={size} viewBox={`0 ${DASH_LENGTH / 2} 1 ${size}`}>
        <Path d={dashes.join('')} fill={grey.lighter} />
      </Svg>
    </Strip>
  );
}

const Panel = styled.View`
  width: ${AMOUNT_PANEL_SIZE}px;
  align-items: center;
  justify-content: center;
  padding-horizontal: ${activeTheme.spaces.xxs}px;
  overflow: hidden;
`;

// Rendered first, so that it lies behind the texts.
const Behind = styled.View`
  position: absolute;
  top: 0;
  left: 0;
`;

const Underline = styled.View`
  max-width: 100%;
  border-bottom-width: 1px;
`;

const Strip = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  background-color: ${activeTheme.colors.common.white};
`;
