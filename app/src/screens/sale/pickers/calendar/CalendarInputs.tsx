import { DateInputs } from '#app/components/search/DateInputs';
import { useTheme } from '#app/design-system/styling';
import { getFormattedToday } from '#app/intl';
import { type DatePicking, toInbound, toOutbound, withoutInbound } from './datePicking';

type Props = {
  picking: DatePicking;
  isOutboundLocked?: boolean;
  isInboundEditable?: boolean;
  onChange(picking: DatePicking): void;
};

/** Shows both dates, and switches between them. */
export function CalendarInputs({ picking, isOutboundLocked, isInboundEditable, onChange }: Props) {
  const { direction, selection, outboundDate, inboundDate } = picking;
  const { primary } = useTheme().colors;
  const framed = { borderColor: primary.main, boxShadow: `0 0 0 1px ${primary.main}` };

  return (
    <DateInputs
      outbound={{
        date: outboundDate ?? selection.outbound ?? getFormattedToday(),
        style: direction === 'outbound' && framed,
        isLocked: isOutboundLocked,
        onPress: () => onChange(toOutbound(picking)),
      }}
      inbound={{
        date: inboundDate ?? selection.inbound,
        style: direction === 'inbound' && framed,
        isLocked: !isInboundEditable,
        onPress: () => onChange(toInbound(picking)),
      }}
      onClearInbound={inboundDate ? () => onChange(withoutInbound(picking)) : undefined}
    />
  );
}
