import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';

/** For a late response: is the traveller still on the screen or modal that it concerns? */
export function useIsOnTop() {
  const container = use(NavigationContainerRefContext);
  return (routeName: string) => container?.getCurrentRoute()?.name === routeName;
}
