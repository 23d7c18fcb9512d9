import { useEffect, useEffectEvent, useMemo } from 'react';
import { crashReports } from '#app/phone/crashes/crashReports';
import { logFirebaseEvent } from './firebase';
import pianoTracker from './piano';
import { type ScreenEntry, type ScreenTrackingRow, staticData } from './screenTable';
import { type TrackingContext, useTrackingContext } from './useTrackingContext';

type Screen = { rootKey?: string; paramsKey?: string };
type ScreenView = TrackingContext & Screen & { previousScreenClass?: string; funnelType?: string };

const isRow = (entry: ScreenEntry): entry is ScreenTrackingRow => 'screen_class' in entry;

const below = (entry: ScreenEntry | undefined, key: string) =>
  entry && !isRow(entry) && Object.hasOwn(entry, key) ? entry[key] : undefined;

export const getTrackedData = (entry: ScreenEntry | undefined, path = '') =>
  path.split('/').filter(Boolean).reduce(below, entry);

/** Without its sub-key, a route with several rows has none. */
function rowOf({ rootKey = '', paramsKey }: Screen) {
  const found = getTrackedData(below(staticData, rootKey), paramsKey);
  return found && isRow(found) ? found : undefined;
}

export function getScreenClass(screen: Screen) {
  if (!screen.rootKey) throw new Error('missing params !');
  return rowOf(screen)?.screen_class;
}

export function trackScreenViews(view: ScreenView) {
  const { country, language, environment, rootKey, previousScreenClass, funnelType } = view;
  if (!country && !language && !environment && !rootKey) throw new Error('missing params !');

  const row = rowOf(view);
  if (!row) return;

  pianoTracker.trackPageDisplay(row, funnelType, previousScreenClass);
  const funnel_type = funnelType || row.funnel_type;
  logFirebaseEvent('screen_view', { country, language, environment, ...row, funnel_type });
}

/** For a screen whose row cannot be derived from its route. */
export function useTrackScreenViews() {
  const context = useTrackingContext();

  return useMemo(
    () => ({
      logScreenViewsEvent(row: ScreenTrackingRow) {
        pianoTracker.trackPageDisplay(row);
        logFirebaseEvent('screen_view', { ...context, ...row });
      },
    }),
    [context],
  );
}

/** Reports such a screen once, when it opens. */
export function useScreenView(row: ScreenTrackingRow) {
  const { logScreenViewsEvent } = useTrackScreenViews();
  const report = useEffectEvent(() => logScreenViewsEvent(row));
  useEffect(() => report(), []);
}

/** Names only: a route's parameters hold e-mails and tokens. */
export function addNavigationBreadcrumb(from: string | undefined, to: string) {
  crashReports.addBreadcrumb({ type: 'navigation', category: 'route changed', data: { from, to } });
  crashReports.setTag('view', to);
}
