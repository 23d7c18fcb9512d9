import type { APITypes, ComparePricesTypes } from '@zenta/core';
import { useIntl } from '#app/intl';
import { type Arrow, PivotDateCell, type PivotDateItemProps } from './PivotDateCell';
import { disabledArrows } from './pivotRules';
import { pivotItemSize } from './pivotUtils';

type Props = PivotDateItemProps & {
  item: ComparePricesTypes.PivotTableCell;
  selectedPivotOutboundDate?: APITypes.Day;
};

/** A day of the outbound journey, in the first column. */
export function PivotDateColItem({ item, label, rangeDates, ...props }: Props) {
  const { t } = useIntl();
  const { up, down } = disabledArrows(rangeDates);

  const earlier: Arrow = {
    points: 'up',
    label: t('comparePrices.accessibility.earlier.outbound'),
    disabled: up,
    onPress: props.onSubtractDay,
  };
  const later: Arrow = {
    points: 'down',
    label: t('comparePrices.accessibility.later.outbound'),
    disabled: down,
    onPress: props.onAddDay,
  };

  return (
    <PivotDateCell
      label={label}
      date={item.date}
      size={pivotItemSize({ isHigh: item.isRowFirst || item.isRowLast })}
      isSelected={item.dateInitialFormat === props.selectedPivotOutboundDate}
      arrow={item.isRowFirst ? earlier : item.isRowLast ? later : undefined}
    />
  );
}
