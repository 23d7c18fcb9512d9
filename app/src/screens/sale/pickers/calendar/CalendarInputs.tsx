import { DateInputs } from '#app/components/search/DateInputs';
import { useTheme } from '#app/design-system/styling';
import { type DatePicking, withDates, withDirection } from './datePicking';

type Props = {
  picking: DatePicking;
  isOutboundLocked?: boolean;
  isInboundEditable?: boolean;
  isInboundClearable?: boolean;
  onChange(picking: DatePicking): void;
};

/** Shows both dates, and switches between them. */
export function CalendarInputs({ picking, onChange, ...allowed }: Props) {
  const { direction, selection } = picking;
  const { primary } = useTheme().colors;
  const framed = { borderColor: primary.main, boxShadow: `0 0 0 1px ${primary.main}` };

  return (
    <DateInputs
      outbound={{
        date: selection.outbound,
        style: direction === 'outbound' && framed,
        isLocked: allowed.isOutboundLocked,
        onPress: () => onChange(withDirection(picking, 'outbound')),
      }}
      inbound={{
        date: selection.inbound,
        style: direction === 'inbound' && framed,
        isLocked: !allowed.isInboundEditable,
        onPress: () => onChange(withDirection(picking, 'inbound')),
      }}
      onClearInbound={
        selection.inbound && allowed.isInboundClearable
          ? () => onChange(withDates(picking, { inbound: undefined }))
          : undefined
      }
    />
  );
}
