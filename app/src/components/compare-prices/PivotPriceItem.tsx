import type { APITypes, ComparePricesTypes } from '@zenta/core';
import { ActivityIndicator } from 'react-native';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, css, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { longDateOf, useIntl, useToday } from '#app/intl';
import { offerOf } from './pivotRules';
import { pivotItemSize } from './pivotUtils';

type Item = ComparePricesTypes.PivotTableCell;

type Props = {
  item: Item;
  selectedPivotOutboundDate?: APITypes.Day;
  selectedPivotInboundDate?: APITypes.Day;
  isLoading?: boolean;
  onPress(item: Item): void;
};

const NO_PRICE = '-';
// A longer price, such as that of a whole family, fits its cell in smaller type only.
const LONG_PRICE = 6;

/** The lowest price of one pair of days. */
export function PivotPriceItem({ item, isLoading, onPress, ...selected }: Props) {
  const { t, l, currentLocale } = useIntl();
  const { common, grey, primary, secondary } = useTheme().colors;
  const offer = offerOf(item, useToday());
  const price = offer ? l('currency', offer.price) : NO_PRICE;
  const font = useCappedSize(price.length > LONG_PRICE ? 'xs' : 's');
  const size = pivotItemSize({
    isWide: item.isColFirst || item.isColLast,
    isHigh: item.isRowFirst || item.isRowLast,
  });

  if (isLoading || !offer)
    return (
      <Blank aria-hidden style={size}>
        {isLoading ? (
          <ActivityIndicator size="small" color={grey.light} />
        ) : (
          <Text color={grey.dark}>{price}</Text>
        )}
      </Blank>
    );

  const isSelected =
    offer.outboundDate === selected.selectedPivotOutboundDate &&
    offer.inboundDate === selected.selectedPivotInboundDate;
  const isBargain = item.isBestPrice || item.isPromo;
  const badge = isBargain ? secondary.main : isSelected ? common.white : primary.light;

  return (
    <Cell
      role="button"
      aria-label={withPause(
        t('comparePrices.accessibility.dates', {
          outbound: longDateOf(offer.outboundDate, currentLocale),
          inbound: longDateOf(offer.inboundDate, currentLocale),
        }),
        price,
        item.isBestPrice && t('common.bestPrice'),
        item.isPromo && t('comparePrices.accessibility.promo'),
        isSelected && t('common.accessibility.selected'),
      )}
      style={size}
      onPress={() => onPress(item)}
      $isSelected={isSelected}
      $isPromo={!!item.isPromo}
    >
      <PriceBadge style={{ backgroundColor: badge }}>
        <Text centered weight="bold" color={isBargain ? common.white : common.black} style={font}>
          {price}
        </Text>
      </PriceBadge>
    </Cell>
  );
}

const cell = css`
  align-items: center;
  justify-content: center;
  border: 1px solid ${activeTheme.colors.grey.background};
  border-radius: 4px;
`;

const selectedCell = css`
  border-color: ${activeTheme.colors.primary.main};
  background-color: ${activeTheme.colors.primary.main};
`;

const promoCell = css`
  border-color: ${activeTheme.colors.secondary.main};
  border-top-width: 3px;
  padding-bottom: 2px;
`;

const Blank = styled.View`
  ${cell}
`;

const Cell = styled(Touchable)<{ $isSelected: boolean; $isPromo: boolean }>`
  ${cell}
  ${({ $isSelected, $isPromo }) => ($isSelected ? selectedCell : $isPromo && promoCell)}
`;

const PriceBadge = styled.View`
  min-width: 40px;
  max-width: 100%;
  padding: 3px;
  border-radius: 8px;
`;
