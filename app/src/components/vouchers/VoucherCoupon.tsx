import type { SplitPrice } from '#app/components/tiles/TilePrice';
import { Button } from '#app/design-system/buttons/Button';
import { Box, Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';

type Sized = { size: number };

type Props = Sized & {
  price: SplitPrice;
  code: string;
  buttonLabel: string;
  onButtonPress(): void;
};

export function VoucherCoupon({ size, price, code, buttonLabel, onButtonPress }: Props) {
  const { primary } = useTheme().colors;
  const euros = useCappedSize('xxl');
  const cents = useCappedSize('l');

  return (
    <Coupon style={{ width: size, minHeight: size }}>
      <Shape
        name="verticalVoucherShape"
        width="100%"
        height="100%"
        preserveAspectRatio="none"
        color={primary.light}
      />
      <Column>
        <Text weight="bold" style={euros}>
          {price.integral}
          {price.fractional === '00' ? null : (
            <Text weight="bold" style={cents}>{`,${price.fractional}`}</Text>
          )}
          {EURO}
        </Text>
        <Underline marginBottom="xxs">
          <Text centered size="s" weight="medium">
            {code}
          </Text>
        </Underline>
        <Box>
          <Button
            small
            label={buttonLabel}
            accessibilityLabel={`${buttonLabel} ${code}`}
            hitSlop={10}
            onPress={() => onButtonPress()}
          />
        </Box>
      </Column>
      <VoucherDashedEdge size={size} />
    </Coupon>
  );
}

const DASH_PERIOD = 10;

/** Where the coupon would be torn off. */
export function VoucherDashedEdge({ size }: Sized) {
  return (
    <Strip style={{ width: size }}>
      {Array.from({ length: Math.floor(size / DASH_PERIOD) + 1 }, (_, index) => (
        <Dash key={index} style={{ left: index * DASH_PERIOD - 2.5 }} />
      ))}
    </Strip>
  );
}

export function VoucherCouponFooter({ size, content }: Sized & { content: string }) {
  return (
    <Footer style={{ width: size }}>
      <Text centered size="xs" weight="medium" color={useTheme().colors.grey.darker}>
        {content}
      </Text>
    </Footer>
  );
}

const EURO = '€';

const Coupon = styled.View`
  justify-content: space-between;
`;

const Shape = styled(Image)`
  position: absolute;
`;

const Column = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  gap: ${activeTheme.spaces.xxxs}px;
  padding: ${activeTheme.spaces.xxs}px;
`;

const Underline = styled(Box)`
  max-width: 100%;
  border-bottom-width: 1px;
  border-bottom-color: ${activeTheme.colors.primary.main};
`;

const Strip = styled.View`
  height: 2px;
  overflow: hidden;
  background-color: ${activeTheme.colors.common.white};
`;

const Dash = styled.View`
  position: absolute;
  width: 5px;
  height: 1px;
  background-color: ${activeTheme.colors.grey.lighter};
`;

const Footer = styled.View`
  padding: ${activeTheme.spaces.xxs}px;
  border-bottom-left-radius: 12px;
  border-bottom-right-radius: 12px;
  background-color: ${activeTheme.colors.common.white};
`;
