import { useIsFocused } from '@react-navigation/native';
import { StatusBar as SystemStatusBar, View } from 'react-native';
import { useTheme } from '#app/design-system/styling';
import { deviceInfo } from '#app/phone/device/deviceInfo';
import { isIOS } from '#app/phone/platform';
import { systemBars } from '#app/phone/window/systemBars';

function heightOf(isLandscape: boolean) {
  if (!isIOS) return systemBars.statusBarHeight();
  if (isLandscape) return 0;
  return deviceInfo.hasNotch() ? 49 : 20;
}

/** The band behind the phone's clock, for a screen without a header. */
export function StatusBar({ color = 'main' }: { color?: 'main' | 'secondary' | 'white' }) {
  const { colors, infos } = useTheme();
  if (!useIsFocused()) return null;

  const backgroundColor = {
    main: colors.primary.main,
    secondary: colors.secondary.main,
    white: colors.common.white,
  }[color];

  return (
    <View style={{ height: heightOf(infos.isLandscape), backgroundColor }}>
      <SystemStatusBar
        barStyle={color === 'white' ? 'dark-content' : 'light-content'}
        backgroundColor={backgroundColor}
      />
    </View>
  );
}
