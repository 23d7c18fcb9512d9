import { useRef } from 'react';
import { staticData, trackScreenViews, webViewModal } from '#app/tracking';
import { trackAdjustWebView } from '#app/tracking/adjust';
import { addNavigationBreadcrumb, getScreenClass } from '#app/tracking/screenViews';
import { useTrackingContext } from '#app/tracking/useTrackingContext';

type Route = { name: string; params?: object };

/** A link can put anything into a route's parameters. */
function textParam({ params = {} }: Route, name: 'titleKey' | 'trackingSubKey' | 'funnelType') {
  const value: unknown = Reflect.get(params, name);
  return typeof value === 'string' ? value : undefined;
}

/** The container's two handlers that turn a change of route into a screen view and a breadcrumb. */
export function useRouteTracking(navigation: { getCurrentRoute(): Route | undefined }) {
  const context = useTrackingContext();
  const lastName = useRef<string>(undefined);
  const lastScreenClass = useRef<string>(undefined);

  function trackScreen(route: Route) {
    const screen = { rootKey: route.name, paramsKey: textParam(route, 'trackingSubKey') };
    trackScreenViews({
      ...context,
      ...screen,
      previousScreenClass: lastScreenClass.current,
      funnelType: textParam(route, 'funnelType'),
    });
    lastScreenClass.current = getScreenClass(screen);
  }

  return {
    onReady() {
      lastName.current = navigation.getCurrentRoute()?.name;
    },

    onStateChange() {
      const route = navigation.getCurrentRoute();
      if (!route || route.name === lastName.current) return;

      if (route.name === 'WebViewModal')
        trackAdjustWebView(webViewModal[textParam(route, 'titleKey') ?? '']);
      else if (route.name in staticData) trackScreen(route);

      addNavigationBreadcrumb(lastName.current, route.name);
      lastName.current = route.name;
    },
  };
}
