import { Utils } from '@zenta/core';
import { type ComponentType, lazy, Suspense, useState } from 'react';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { loadAztecEncoder } from '#app/components/tickets/aztecEncoder';
import { SmallLoader } from '#app/design-system/loaders/SmallLoader';

type Screens = typeof import('./laterScreens');

let fetched: Screens | undefined;

async function fetchScreens() {
  [fetched] = await Promise.all([import('./laterScreens'), Utils.phone.load(), loadAztecEncoder()]);
  return fetched;
}

/**
 * Preloads while the traveller reads the first screen. If it fails, the next screen to open
 * retries.
 */
export const prefetchScreens = () => void fetchScreens().catch(() => {});

/**
 * A screen whose code is loaded after startup, to keep the start fast. In a browser the download
 * can fail, and the traveller can then retry.
 */
export function lazyScreen<Name extends keyof Screens>(name: Name) {
  const pick = (screens: Screens) => screens[name] as unknown as ComponentType;
  const attempt = () =>
    lazy<ComponentType>(() =>
      fetchScreens().then(
        screens => ({ default: pick(screens) }),
        () => {
          Latest = attempt();
          return { default: Missing };
        },
      ),
    );
  let Latest = attempt();

  function Screen(props: object) {
    // `lazy` shows the fallback first, even when the code is already loaded.
    const [Content] = useState(() => (fetched ? pick(fetched) : Latest));
    return (
      <Suspense fallback={<SmallLoader active padding="l" />}>
        <Content {...props} />
      </Suspense>
    );
  }

  function Missing(props: object) {
    const [isAskedAgain, setIsAskedAgain] = useState(false);
    return isAskedAgain ? (
      <Screen {...props} />
    ) : (
      <NetworkProblem cause="connection" onRefresh={() => setIsAskedAgain(true)} />
    );
  }

  // It passes its props through unchanged, so it has the screen's prop types.
  return Screen as unknown as Screens[Name];
}
