import { Utils } from '@zenta/core';
import { type ComponentType, lazy, Suspense, useState } from 'react';
import { NetworkProblem } from '../components/failures/NetworkProblem';
import { loadAztecEncoder } from '../components/tickets/aztecEncoder';
import { SmallLoader } from '../design-system/loaders/SmallLoader';

type Screens = typeof import('./laterScreens');

let fetched: Screens | undefined;

async function fetchScreens() {
  [fetched] = await Promise.all([import('./laterScreens'), Utils.phone.load(), loadAztecEncoder()]);
  return fetched;
}

/** While the traveller reads the first screen. If it fails, the next screen to open tries again. */
export const prefetchScreens = () => void fetchScreens().catch(() => {});

/**
 * A screen whose code comes after the start, which keeps that short.
 * In a browser its fetch can fail, and the traveller may then ask for it again.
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
    // `lazy` shows the fallback first, even when the code has come.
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
      <NetworkProblem onRefresh={() => setIsAskedAgain(true)} />
    );
  }

  // It hands its properties on as they are, so it takes those of the screen.
  return Screen as unknown as Screens[Name];
}
