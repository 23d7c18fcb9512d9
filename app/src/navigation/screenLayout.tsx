import type { ReactElement } from 'react';
import { ScreenCrash } from '../screens/shell/Crash';
import { ErrorBoundary } from './ErrorBoundary';

// "Go home" would lead back to these routes, so their errors go to the app's root boundary.
const HOME_ROUTES = ['RootTabs', 'SearchEngine'];

/** Stops an error in one route from crashing the others. */
export const screenLayout = ({
  route,
  children,
}: {
  route: { name: string };
  children: ReactElement;
}) =>
  HOME_ROUTES.includes(route.name) ? (
    children
  ) : (
    <ErrorBoundary fallback={() => <ScreenCrash />}>{children}</ErrorBoundary>
  );
