import { useIsFocused, useNavigationState } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import { type ReactElement, useEffect, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { screenLayout } from './screenLayout';

type Tab = { route: { key: string; name: string }; children: ReactElement };

export const tabLayout = (tab: Tab) => (
  <QuietWhileHidden {...tab}>{screenLayout(tab)}</QuietWhileHidden>
);

/**
 * A tab behind another one hears of no change in the store, and so draws nothing. It catches up when
 * it is opened again.
 */
function QuietWhileHidden({ route, children }: Tab) {
  // The state comes too late when a button on another tab opens this one. The focus does not.
  const isFocused = useIsFocused();
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  const isOpen = isFocused || isSelected;
  const store = useStore();
  const [{ quietStore, setHeard }] = useState(() => withSilences(store));

  useEffect(() => setHeard(isOpen), [setHeard, isOpen]);
  return <Provider store={quietStore}>{children}</Provider>;
}

function withSilences(store: Store) {
  let isHeard = true;
  let catchUp = () => {};

  return {
    quietStore: {
      ...store,
      subscribe(listener: () => void) {
        catchUp = listener;
        return store.subscribe(() => isHeard && listener());
      },
    },
    setHeard(isOpen: boolean) {
      isHeard = isOpen;
      if (isOpen) catchUp();
    },
  };
}
