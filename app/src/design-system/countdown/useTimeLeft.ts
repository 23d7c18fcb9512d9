import { Utils } from '@zenta/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useInterval } from '#app/design-system/hooks/useInterval';

const SECOND_MS = 1000;

const readClock = () => Utils.clock.backEndNow().getTime();
const wholeSeconds = (ms: number) => Math.floor(ms / SECOND_MS);

/** The milliseconds until `expiry`. It completes only once, even if `expiry` is then postponed. */
export function useTimeLeft(expiry?: string | number | null, onComplete?: () => void) {
  const [now, setNow] = useState(readClock);
  const [isCompleted, setCompleted] = useState(false);
  useInterval(() => setNow(readClock()), SECOND_MS);

  const expiresAt = expiry ? new Date(expiry).getTime() : undefined;
  if (!isCompleted && expiresAt && wholeSeconds(now) >= wholeSeconds(expiresAt)) setCompleted(true);

  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    if (isCompleted) complete();
  }, [isCompleted]);

  return expiresAt && !isCompleted ? expiresAt - now : undefined;
}
