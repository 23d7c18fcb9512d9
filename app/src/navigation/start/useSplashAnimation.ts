import { useEffect, useEffectEvent, useState } from 'react';
import { askForReducedMotion } from '#app/design-system/motion';
import { END_MS, EXIT_MS, splashMotions } from './splashMotions';

const STILL_PICTURE_MS = 600;
/** The end starts the outside services, so it must come even if the phone never answers. */
const LONGEST_MS = 5000;

/** Plays the splash once, or shows a still picture under reduced motion. Calls `onEnd` once. */
export function useSplashAnimation(onEnd: () => void) {
  const [show, setShow] = useState(() => ({ motions: splashMotions(0), lastsMs: LONGEST_MS }));
  const [hasEnded, setHasEnded] = useState(false);
  const reportEnd = useEffectEvent(onEnd);

  useEffect(() => {
    void askForReducedMotion().then(isReduced =>
      setShow(
        isReduced
          ? { motions: splashMotions(EXIT_MS), lastsMs: STILL_PICTURE_MS }
          : { motions: splashMotions(0, END_MS), lastsMs: END_MS },
      ),
    );
  }, []);

  useEffect(() => {
    const timer = setTimeout(() => setHasEnded(true), show.lastsMs);
    return () => clearTimeout(timer);
  }, [show]);

  useEffect(() => {
    if (hasEnded) reportEnd();
  }, [hasEnded]);

  return { motions: show.motions, hasEnded };
}
