import { useState } from 'react';
import { disabledBoxes, type Journeys, noTicks, type Tick, withTick } from './segmentsSelection';

/** The ticks outlive the reloads of the booking. */
export function useRefundSegmentsSelection(booking: Journeys = {}) {
  const [ticks, setTicks] = useState(() => noTicks(booking));
  const disabled = disabledBoxes(booking, ticks);

  return {
    isOutboundSegmentsChecked: ticks.outbound,
    isOutboundSegmentsDisabled: disabled.outbound,
    isInboundSegmentsChecked: ticks.inbound,
    isInboundSegmentsDisabled: disabled.inbound,
    setCheckedSegment: (...tick: Tick) => setTicks(current => withTick(booking, current, ...tick)),
  };
}
