import type { Dayjs } from 'dayjs';
import type { ReactNode } from 'react';
import { CalendarMonth, useMonthTitle } from '#app/components/calendar/CalendarMonth';
import { CalendarViewHeader } from '#app/components/calendar/CalendarViewHeader';
import type { Month } from '#app/components/calendar/monthDays';
import { Box } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { getNextMonth, getPreviousMonth, getToday, isPreviousMonthDisabled } from '#app/intl';

type Props = Pick<
  Month,
  'prices' | 'outboundDate' | 'inboundDate' | 'direction' | 'promoMessage'
> & {
  /** Any day of the month to show. */
  date: Dayjs;
  /** Any day of the first month that can be shown. */
  initialDate?: Dayjs;
  onSelectDate(date: Dayjs): void;
  onSelectMonth(date: Dayjs): void;
  footerComponent?: ReactNode;
};

export function SearchResultsMonthView(props: Props) {
  const { date, initialDate = getToday(), onSelectMonth, footerComponent, ...month } = props;

  return (
    <>
      <Box paddingHorizontal="xs">
        <CalendarViewHeader
          title={useMonthTitle(date)}
          disablePrevious={isPreviousMonthDisabled(initialDate, getPreviousMonth(date))}
          onPrevious={() => onSelectMonth(getPreviousMonth(date))}
          onNext={() => onSelectMonth(getNextMonth(date))}
        />
      </Box>
      <Panel paddingTop="xxs" paddingBottom="m">
        <CalendarMonth {...month} startDate={date} hideTitle noSelectedDay noHighlightedDay />
        {footerComponent ? <Box margin="xs">{footerComponent}</Box> : null}
      </Panel>
    </>
  );
}

const Panel = styled(Box)`
  flex-grow: 1;
  background-color: ${activeTheme.colors.common.white};
`;
