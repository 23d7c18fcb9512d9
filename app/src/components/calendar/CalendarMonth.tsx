import type { Dayjs } from 'dayjs';
import { memo, useCallback } from 'react';
import { gridCell, gridKeys } from '#app/design-system/accessibility/keyboardGrid';
import { useLatest } from '#app/design-system/hooks/useLatest';
import { Box, type BoxProps, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { getFormattedMonth, useIntl } from '#app/intl';
import { CalendarDay, EmptyCalendarDay } from './CalendarDay';
import { CalendarPromoBanner } from './CalendarPromoBanner';
import { type Month, needsRedraw, weeksOf } from './monthDays';

type Props = Month & BoxProps & { onSelectDate(day: Dayjs): void; hideTitle?: boolean };

export function CalendarMonth({ onSelectDate, ...props }: Props) {
  // A grid that does not re-render must still call the newest callback.
  const latest = useLatest(onSelectDate);
  const select = useCallback((day: Dayjs) => latest.current(day), [latest]);
  return <MemoisedGrid {...props} onSelectDate={select} />;
}

export function useMonthTitle(date: Dayjs) {
  const names = useIntl().t('common.moment.months');
  return `${getFormattedMonth(names, date.year(), date.month())} ${date.year()}`;
}

function Grid(props: Props) {
  const {
    startDate,
    prices: _prices,
    selected: _selected,
    outboundDate: _outboundDate,
    inboundDate: _inboundDate,
    direction: _direction,
    allowPastDate: _allowPastDate,
    noSelectedDay: _noSelectedDay,
    noHighlightedDay: _noHighlightedDay,
    promoMessage,
    hideTitle,
    onSelectDate,
    ...container
  } = props;
  const title = useMonthTitle(startDate);
  const weekdaySize = useCappedSize('s');
  const [sunday, ...mondayToSaturday] = useIntl().t('common.moment.weekdaysShort');
  const weeks = weeksOf(props);
  const openDays = weeks.flat().filter(day => day && !day.disabled);
  const tabStop = openDays.find(day => day?.selected) ?? openDays[0];

  return (
    <Box {...container} {...gridKeys(7)}>
      {hideTitle ? null : (
        <Title role="heading" size="l" weight="medium" centered>
          {title}
        </Title>
      )}
      <Week aria-hidden paddingVertical="xxs">
        {[...mondayToSaturday, sunday].map(name => (
          <Weekday key={name} style={weekdaySize} centered numberOfLines={1}>
            {name}
          </Weekday>
        ))}
      </Week>
      {weeks.map((week, line) => (
        <Week key={line}>
          {week.map((day, column) =>
            day ? (
              <CalendarDay
                key={column}
                {...day}
                {...gridCell(day === tabStop)}
                onPress={() => onSelectDate(day.date)}
              />
            ) : (
              <EmptyCalendarDay key={column} />
            ),
          )}
        </Week>
      ))}
      {promoMessage ? <CalendarPromoBanner label={promoMessage} /> : null}
    </Box>
  );
}

const MemoisedGrid = memo(Grid, (before, after) => !needsRedraw(before, after));

const Title = styled(Text)`
  padding-vertical: ${activeTheme.spaces.xxs}px;
`;

const Week = styled(Row)`
  justify-content: center;
`;

const Weekday = styled(Text)`
  width: 14%;
  color: ${activeTheme.colors.grey.darker};
`;
