import { useIsFocused } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useInsteadOfBack } from '#app/Hooks';
import { useDecline } from '../useDecline';
import { useOfferExit } from '../useOfferExit';
import type { Match } from './useOffer';

const TIME_TO_DECIDE_MS = 240_000;

/** The seats go back on the market when the buyer leaves, or takes too long. */
export function useSeatsReturn({ matchingId, token, funnelType }: Match, isConfirming: boolean) {
  const decline = useDecline();
  const exit = useOfferExit(funnelType);
  const hasDeclineFailed = useSelector(Store.Sale.selectors.vedereviroHasDeclineFailedSelector);
  const isDeciding = useIsFocused() && !isConfirming;

  const giveBack = () => (matchingId ? decline({ matchingId, token }, exit) : exit());

  const onTimeUp = useEffectEvent(giveBack);
  useEffect(() => {
    if (!isDeciding) return;
    const timer = setTimeout(() => onTimeUp(), TIME_TO_DECIDE_MS);
    return () => clearTimeout(timer);
  }, [isDeciding, matchingId, funnelType]);

  useInsteadOfBack(() => {
    if (isConfirming) return;
    // A back end that cannot be reached must not keep the buyer here. It frees the seats by itself.
    if (hasDeclineFailed) exit();
    else giveBack();
  });
}
