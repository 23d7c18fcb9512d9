import type { ReactElement } from 'react';
import { ScreenCrash } from '../screens/shell/Crash';
import { ErrorBoundary } from './ErrorBoundary';

// A way home would lead back to these. Their errors go up to the boundary of the whole app.
const HOME_ROUTES = ['RootTabs', 'SearchEngine'];

/** Keeps the error of one route from taking the others with it. */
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
