import { type ComponentType, type FunctionComponent, lazy, Suspense, useState } from 'react';
import { NetworkProblem } from '../components/NetworkProblem';
import { SmallLoader } from '../design-system/loaders/SmallLoader';

/**
 * A screen whose code is fetched when it is first opened, which keeps the start short.
 * In a browser that fetch can fail, and the traveller may then ask for it again.
 */
export function lazyScreen<
  Name extends string,
  Module extends Record<Name, FunctionComponent<never>>,
>(name: Name, load: () => Promise<Module>) {
  const attempt = () =>
    lazy<ComponentType>(() =>
      load().then(
        module => ({ default: module[name] as unknown as ComponentType }),
        () => {
          Latest = attempt();
          return { default: Missing };
        },
      ),
    );
  let Latest = attempt();

  function Screen(props: object) {
    const [Content] = useState(() => Latest);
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
  return Screen as unknown as Module[Name];
}
