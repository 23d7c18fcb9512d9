import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren, ReactElement } from 'react';
import { View } from 'react-native';
import { outOfReach } from '#app/design-system/accessibility/keyboard';
import { isBrowser } from '#app/phone/platform';
import { ScreenCrash } from '#app/screens/shell/Crash';
import { ErrorBoundary } from './ErrorBoundary';

type Layout = { route: { name: string }; children: ReactElement };

// "Go home" would lead back to these routes, so their errors go to the app's root boundary.
const HOME_ROUTES = ['RootTabs', 'SearchEngine'];

/** Stops an error in one route from crashing the others, and keeps the tab key out of covered routes. */
export function screenLayout({ route, children }: Layout) {
  const screen = HOME_ROUTES.includes(route.name) ? (
    children
  ) : (
    <ErrorBoundary fallback={() => <ScreenCrash />}>{children}</ErrorBoundary>
  );

  return isBrowser ? <ReachableOnTop>{screen}</ReachableOnTop> : screen;
}

/** The navigators hide a covered route from screen readers only. */
const ReachableOnTop = ({ children }: PropsWithChildren) => (
  <View {...outOfReach(!useIsFocused())} style={FILLING}>
    {children}
  </View>
);

const FILLING = { flex: 1, pointerEvents: 'box-none' } as const;
