import { lazy, Suspense } from 'react';
import { App } from '#app/navigation/App';

// Loaded after the app, whose start it would slow down.
const Steering = lazy(() => import('./Steering').then(module => ({ default: module.Steering })));

export function Root() {
  return (
    <App>
      <Suspense>
        <Steering />
      </Suspense>
    </App>
  );
}
