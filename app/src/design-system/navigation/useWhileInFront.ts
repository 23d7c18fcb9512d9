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
 * For what waits until the traveller is back, such as the next step of a change while the question
 * whether to leave covers the screen. Resolves at once if nothing does, and never if they leave.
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
