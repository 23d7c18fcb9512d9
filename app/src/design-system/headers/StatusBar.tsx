import { useIsFocused } from '@react-navigation/native';
import { StatusBar as SystemStatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '#app/design-system/styling';
import { deviceInfo } from '#app/phone/device/deviceInfo';
import { isIOS } from '#app/phone/platform';

function useHeight() {
  const { top } = useSafeAreaInsets();
  const { isLandscape } = useTheme().infos;
  // An iPhone that is simulated in a browser has no insets.
  if (top || !isIOS || isLandscape) return top;
  return deviceInfo.hasNotch() ? 49 : 20;
}

/** The band behind the phone's clock, for a screen without a header. */
export function StatusBar({ color = 'main' }: { color?: 'main' | 'secondary' | 'white' }) {
  const { colors } = useTheme();
  const height = useHeight();
  if (!useIsFocused()) return null;

  const backgroundColor = {
    main: colors.primary.main,
    secondary: colors.secondary.main,
    white: colors.common.white,
  }[color];

  return (
    <View style={{ height, backgroundColor }}>
      <SystemStatusBar
        barStyle={color === 'white' ? 'dark-content' : 'light-content'}
        backgroundColor={backgroundColor}
      />
    </View>
  );
}
