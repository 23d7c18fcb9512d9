import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { InputStep } from '../../design-system/inputs/InputStep';
import { Icon, type IconProps } from '../../design-system/primitives/Icon';
import { RoundedBox } from '../../design-system/primitives/RoundedBox';
import { Text } from '../../design-system/primitives/Text';
import styled, { activeTheme, useTheme } from '../../design-system/styling';
import { useIsLargeType } from '../../design-system/theme/textScale';
import { useIntl } from '../../intl';
import type { Stepper } from './useSteppers';

type CardProps = PropsWithChildren<{ name: string; isSelected: boolean; minHeight?: number }>;

export function OptionCard({ name, isSelected, minHeight, children }: CardProps) {
  const { common, primary } = useTheme().colors;

  // The border is always there, so that nothing moves when it shows.
  return (
    <Card
      role="group"
      aria-label={name}
      borderColor={isSelected ? primary.main : common.white}
      style={{ minHeight }}
    >
      {children}
    </Card>
  );
}

/** In large type the details go under the tile: beside it, names would break within a word. */
export function TileAndDetails({ children }: PropsWithChildren) {
  return <View style={useIsLargeType() ? STACKED : SIDE_BY_SIDE}>{children}</View>;
}

const STACKED = { gap: 12 };
const SIDE_BY_SIDE = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const;

export function OptionTile({ backgroundColor, ...icon }: IconProps & { backgroundColor: string }) {
  return (
    <Tile style={{ backgroundColor }}>
      <Icon {...icon} />
    </Tile>
  );
}

type PriceProps = {
  id: string;
  price: number;
  priceDescription?: string;
  isZentaSlow?: boolean;
  color: string;
};

export function OptionPrice({ id, price, priceDescription = '', isZentaSlow, color }: PriceProps) {
  const { t, l } = useIntl();
  const texts = t('optionsSelection.options');
  const amount = texts.plus + l('currency', price);
  if (price < 0) return null;

  if (price === 0 && id === 'luggage' && isZentaSlow)
    return (
      <Text size="s" color={color}>
        <Text uppercase size="s" weight="bold" color={color}>
          {texts.offer}
        </Text>
        {amount + texts.priceOffer}
      </Text>
    );

  return (
    <Text size="s" color={color}>
      <Text weight={500} color={color}>
        {price > 0 ? `${amount} ` : texts.free}
      </Text>
      {price > 0 ? priceDescription : null}
    </Text>
  );
}

export function OptionStepper(stepper: Stepper) {
  return (
    <InputStep
      testID={stepper.quantityInputTestID}
      accessibilityLabel={stepper.accessibilityLabel}
      value={stepper.quantity}
      plusButtonIsDisabled={!stepper.isNextValueValidPlus}
      minusButtonIsDisabled={!stepper.isNextValueValidMinus}
      onChange={stepper.onChangeQuantity}
    />
  );
}

export const OptionCards = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;

export const Details = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
  gap: ${activeTheme.spaces.xxxs}px;
`;

/** Where there is no room for both, the control goes under the price. */
export const PriceAndControl = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  gap: ${activeTheme.spaces.xxs}px;
  margin-top: ${activeTheme.spaces.xxxs}px;
`;

const Card = styled(RoundedBox)`
  justify-content: center;
  gap: ${activeTheme.spaces.xxs}px;
  padding-horizontal: 12px;
  padding-vertical: 11px;
`;

const Tile = styled.View`
  width: 75px;
  height: 75px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
`;
