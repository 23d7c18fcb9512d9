import { type CommonTypes, Store } from '@zenta/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { areSeatsGone } from '#app/components/resale/areSeatsGone';
import { useModalNavigation, useSalesNavigation } from '#app/Hooks';
import { useInterruptedPurchase } from '../useInterruptedPurchase';
import type { Match } from './useOffer';

const { ReferenceData, Sale, Stations } = Store;

/** Reserves the seats of a link for the buyer. */
export function useAssignment({ matchingId, token, funnelType }: Match) {
  const store = useStore<CommonTypes.RootState>();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const purchase = useInterruptedPurchase();
  const request = useRequest();
  const isLink = !!matchingId && !!token;
  const [isAssigning, setAssigning] = useState(isLink);

  async function reserve(seats: { matchingId: string; token: string }) {
    const result = await request(done => Sale.actions.assignSellers(seats, done));
    setAssigning(false);
    if (areSeatsGone(result)) sales.navigate('UnavailableTicket', { funnelType });
    else if (hasFailed(result)) modals.navigate('ErrorModal', { cause: causeOf(result) });
    else purchase.closePages();
  }

  const assign = useEffectEvent(() => {
    // A link can start the app, and the offered train is looked up by its stations.
    if (isLink) return afterStations(store, () => void reserve({ matchingId, token }));
  });
  useEffect(() => (isAssigning ? assign() : undefined), [isAssigning]);

  return { isAssigning, assignAgain: isLink ? () => setAssigning(true) : undefined };
}

type AppStore = ReturnType<typeof useStore<CommonTypes.RootState>>;

/** Runs `work` once the stations have loaded or failed. Returns a cancel function. */
function afterStations({ dispatch, getState, subscribe }: AppStore, work: () => void) {
  if (Stations.selectors.stationsSelector(getState()).length > 0) return work();

  dispatch(ReferenceData.actions.loadMissing('stations'));
  const stopWaiting = subscribe(() => {
    if (Stations.selectors.statusSelector(getState()) === 'loading') return;
    stopWaiting();
    work();
  });
  return stopWaiting;
}
