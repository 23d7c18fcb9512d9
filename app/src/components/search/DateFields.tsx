import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';
import { DateInputs } from './DateInputs';
import { calendarSearchOf, checkSearch, outboundChange } from './searchFormModel';
import type { SearchForm } from './useSearchForm';

type Props = { form: SearchForm; bookingNumber?: string };

export function DateFields({ form, bookingNumber }: Props) {
  const { navigate } = useModalNavigation();
  const { search, refs, change } = form;
  const { outboundDate, inboundDate } = search;

  const calendar = {
    searchParams: calendarSearchOf(search, bookingNumber),
    selectedDate: { outbound: outboundDate, inbound: inboundDate },
    isComparePrices: search.isComparePrices,
    isAfterSales: form.mode.isAfterSales,
    displayInputs: true,
    isOutboundInputLocked: !form.outboundEditable,
    isInboundInputEditable: form.inboundEditable,
    handleComparePricesCheckBoxChange: (isComparePrices: boolean) => change({ isComparePrices }),
  };

  const pickOutbound = () =>
    navigate('CalendarModal', {
      ...calendar,
      direction: 'outbound',
      inboundDate,
      handleDateChange: dates => form.showErrors(checkSearch(change(outboundChange(dates))).errors),
      handleReturn: form.returnFocusTo('outboundDate'),
    });

  const pickInbound = () =>
    navigate('CalendarModal', {
      ...calendar,
      direction: 'inbound',
      outboundDate,
      handleDateChange: dates =>
        change({ outboundDate: dates.outbound, inboundDate: dates.inbound }),
      handleReturn: form.returnFocusTo('inboundDate'),
    });

  return (
    <DateInputs
      outbound={{
        testID: 'outbound-calendar-input',
        accessibleRef: refs.outboundDate,
        date: outboundDate,
        isLocked: !form.outboundEditable,
        errorMessage: form.errorTextOf('outboundDate'),
        onPress: pickOutbound,
      }}
      inbound={{
        testID: 'inbound-calendar-input',
        accessibleRef: refs.inboundDate,
        date: inboundDate,
        isLocked: !form.inboundEditable,
        disablePaste: !form.canSwap,
        errorMessage: form.errorTextOf('inboundDate'),
        onPress: pickInbound,
      }}
      onClearInbound={form.inboundClearable ? () => change({ inboundDate: undefined }) : undefined}
    />
  );
}
