import type { APITypes, ComparePricesTypes } from '@zenta/core';
import { View } from 'react-native';
import { useIntl } from '#app/intl';
import { type Arrow, PivotDateCell, type PivotDateItemProps } from './PivotDateCell';
import { disabledArrows } from './pivotRules';
import { pivotItemSize } from './pivotUtils';

type Props = PivotDateItemProps & {
  item: ComparePricesTypes.PivotHeadingDate;
  selectedPivotInboundDate?: APITypes.Day;
};

/** A day of the return, in the heading row. */
export function PivotDateRowItem({ item, label, rangeDates, ...props }: Props) {
  const { t } = useIntl();
  const size = pivotItemSize({ isWide: item.isRowFirst || item.isRowLast });
  if (item.hidden) return <View style={size} />;

  const earlier: Arrow = {
    points: 'left',
    label: t('comparePrices.accessibility.earlier.inbound'),
    disabled: disabledArrows(rangeDates).left,
    onPress: props.onSubtractDay,
  };
  const later: Arrow = {
    points: 'right',
    label: t('comparePrices.accessibility.later.inbound'),
    onPress: props.onAddDay,
  };

  return (
    <PivotDateCell
      label={label}
      date={item.date}
      size={size}
      isSelected={item.dateInitialFormat === props.selectedPivotInboundDate}
      arrow={item.isRowFirst ? earlier : item.isRowLast ? later : undefined}
    />
  );
}
