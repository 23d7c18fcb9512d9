import { useEffect, useEffectEvent } from 'react';
import { useTrackScreenViews } from '../../../tracking/screenViews';

/** Reports the screen once, when it opens. */
export function useScreenView(screenClass: string, screenName: string) {
  const { logScreenViewsEvent } = useTrackScreenViews();
  const report = useEffectEvent(() =>
    logScreenViewsEvent({ funnel_type: '', screen_class: screenClass, screen_name: screenName }),
  );

  useEffect(() => void report(), []);
}
