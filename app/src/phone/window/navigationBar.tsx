import type { PropsWithChildren } from 'react';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { isANDROID } from '#app/phone/platform';
import { useNavigationBarColour } from './navigationBarColour';

/**
 * Android draws its navigation bar over the app, where it would cover the button at the end of a
 * page. This keeps the children above the bar. They then see no bottom inset.
 */
export function AboveNavigationBar({ children }: PropsWithChildren) {
  const backgroundColor = useNavigationBarColour();
  if (!isANDROID) return children;

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1, backgroundColor }}>
      <SafeAreaProvider>{children}</SafeAreaProvider>
    </SafeAreaView>
  );
}
