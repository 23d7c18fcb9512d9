import { type APITypes, Constants, Store } from '@zenta/core';
import type { Dayjs } from 'dayjs';
import { useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CalendarMonth } from '#app/components/calendar/CalendarMonth';
import { weeksOf } from '#app/components/calendar/monthDays';
import { useTextScale } from '#app/design-system/theme/textScale';
import { width } from '#app/design-system/windowMetrics';
import { dateOf } from '#app/intl';
import { isBrowser } from '#app/phone/platform';
import type { CalendarModalParams } from '#app/routes';
import type { DatePicking } from './datePicking';
import { type ListedMonth, listedMonths, monthIndexOf } from './listedMonths';
import { useMonthPrices } from './useMonthPrices';

type Props = Pick<CalendarModalParams, 'searchParams' | 'isAfterSales' | 'allowPastDate'> & {
  picking: DatePicking;
  onSelectDay(day: APITypes.Day): void;
};

// Title, weekdays and the promotion line, whose room is kept so that nothing moves when it comes.
const TEXTS_HEIGHT = 116;

/**
 * Opens on the month of the next departure, else of the chosen day. Give it a new `key` when the
 * direction or the present day changes.
 */
export function MonthList({ onSelectDay, ...props }: Props) {
  const { direction, selection } = props.picking;
  const nextDeparture = useSelector(Store.Sale.selectors.nextDepartureSelector(direction));
  const { months, heights, offsets } = useMonthRows(
    direction === 'inbound' ? selection.outbound : undefined,
  );
  const [initialIndex] = useState(() =>
    monthIndexOf(months, nextDeparture?.date ?? selection[direction]),
  );

  const selectDate = (date: Dayjs) => onSelectDay(date.format(Constants.DATE_PARSING_FORMAT));

  return (
    <FlatList
      data={months}
      keyExtractor={(_, index) => `calendar-month-${index}`}
      renderItem={({ item, index }) => (
        <View style={[{ minHeight: heights[index] }, SNAP_POINT]}>
          <MonthRow {...props} month={item} onSelectDate={selectDate} />
        </View>
      )}
      getItemLayout={(_, index) => ({
        index,
        length: heights[index] ?? 0,
        offset: offsets[index] ?? 0,
      })}
      initialScrollIndex={initialIndex}
      initialNumToRender={3}
      windowSize={3}
      snapToOffsets={offsets}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      style={SNAPPING}
      contentContainerStyle={ROOM_FOR_BUTTON}
    />
  );
}

/** Known heights let the list open on any month at once, without drawing those before it. */
function useMonthRows(firstDay?: APITypes.Day) {
  const textScale = useTextScale();

  return useMemo(() => {
    const months = listedMonths(firstDay);
    const heights = months.map(month =>
      Math.max(width, Math.ceil((weeksOf(month).length * width) / 7 + TEXTS_HEIGHT * textScale)),
    );
    const offsets = heights.map((_, index) =>
      heights.slice(0, index).reduce((sum, height) => sum + height, 0),
    );
    return { months, heights, offsets };
  }, [firstDay, textScale]);
}

type RowProps = Omit<Props, 'onSelectDay'> & {
  month: ListedMonth;
  onSelectDate(date: Dayjs): void;
};

function MonthRow({ month, picking, allowPastDate, onSelectDate, ...search }: RowProps) {
  const { direction, selection } = picking;

  return (
    <CalendarMonth
      {...useMonthPrices(month, { ...search, direction })}
      startDate={month.startDate}
      direction={direction}
      selected={dateOf(selection[direction])}
      outboundDate={direction === 'inbound' ? dateOf(selection.outbound) : undefined}
      inboundDate={direction === 'outbound' ? dateOf(selection.inbound) : undefined}
      allowPastDate={allowPastDate}
      onSelectDate={onSelectDate}
    />
  );
}

const ROOM_FOR_BUTTON = { paddingBottom: 100 };

// A browser ignores the list's own snapping. "proximity" leaves the foot of a month within reach,
// and the padding keeps the day that has the focus from under the button.
const SNAPPING: object | undefined = isBrowser
  ? { scrollSnapType: 'y proximity', scrollPaddingBottom: ROOM_FOR_BUTTON.paddingBottom }
  : undefined;
const SNAP_POINT: object | undefined = isBrowser ? { scrollSnapAlign: 'start' } : undefined;
