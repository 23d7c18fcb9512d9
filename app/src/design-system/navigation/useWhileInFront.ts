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
