import { type AfterSaleTypes, type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useSend } from '#app/components/requests/useRequest';
import { useIsMounted, useUntilInFront } from '#app/Hooks';
import type { TrainParams } from '#app/routes';
import { useChangeStart } from '../useChangeStart';

const { revertAfterSale, updateBookingStations } = Store.AfterSale.actions;

type Stations = AfterSaleTypes.StationChange['stations'];

/** Books a disrupted train again between two stations, and goes on to its seats or to the recap. */
export function useStationChange({ direction, segmentIndex }: TrainParams, onFull?: () => void) {
  const dispatch = useDispatch();
  const sendChange = useSend();
  const { startAfter } = useChangeStart();
  const isMounted = useIsMounted();
  const untilInFront = useUntilInFront();
  const [status, setStatus] = useState<'sending' | APITypes.Cause>();

  async function send(stations: Stations) {
    setStatus('sending');
    const result = await sendChange(done =>
      updateBookingStations({ direction, segmentIndex, stations }, done),
    );
    // The modal was closed meanwhile, so nobody goes on with the change.
    if (!isMounted()) return void dispatch(revertAfterSale());
    await untilInFront();
    if (onFull && result.error?.content.message === 'initialService is full') return onFull();
    if (hasFailed(result)) return setStatus(causeOf(result));

    setStatus(undefined);
    startAfter(
      'change-stations',
      {
        isOutboundStationsUpdated: direction === 'outbound',
        isInboundStationsUpdated: direction === 'inbound',
        segmentIndex,
      },
      {
        isExchangeTunnel: false,
        departure: stations.origin.name,
        arrival: stations.destination.name,
      },
    );
  }

  return {
    send,
    isSending: status === 'sending',
    failure: status === 'sending' ? undefined : status,
  };
}
