import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * For what follows a response: it moves the traveller only while the screen that asked is in front.
 * A traveller who has opened something else meanwhile stays there.
 */
export function useWhileInFront() {
  const navigation = useNavigation();

  return useCallback(
    <Args extends unknown[]>(follow: (...args: Args) => void) =>
      (...args: Args) => {
        if (navigation.isFocused()) follow(...args);
      },
    [navigation],
  );
}

/**
 * For the next step of a change: resolves at once, or when the question whether to leave, which
 * covers the screen, has been answered with "stay".
 */
export function useUntilInFront() {
  const navigation = useNavigation();

  return useCallback(
    () =>
      new Promise<void>(resolve => {
        if (navigation.isFocused()) return resolve();
        const stop = navigation.addListener('focus', () => resolve(stop()));
      }),
    [navigation],
  );
}
