import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { askForReducedMotion } from '#app/design-system/motion';
import { _private, ThemeProvider } from '#app/design-system/styling';
import { withTextScale } from '#app/design-system/theme/textScale';
import { isHighContrastEnabled } from '#app/phone/accessibility/highContrast';
import { appWindow, useWindowSize } from '#app/phone/window/appWindow';

export function ThemeWrapper({ children }: PropsWithChildren) {
  const isHighContrast = useHighContrast();
  const { width, height } = useWindowSize();
  const isLandscape = width > height;

  // A new theme recomputes every style, so none is created when the keyboard only changes the
  // height.
  const theme = useMemo(() => {
    const base = isHighContrast ? _private.privateHighContrastTheme : _private.privateDefaultTheme;
    return { ...withTextScale(base, appWindow.themeTextScale()), infos: { isLandscape } };
  }, [isHighContrast, isLandscape]);

  return <ThemeProvider theme={theme}>{children}</ThemeProvider>;
}

function useHighContrast() {
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    const ask = () => {
      void isHighContrastEnabled().then(setIsOn, () => {});
      void askForReducedMotion();
    };
    ask();
    return appWindow.onAppState(state => state === 'active' && ask());
  }, []);

  return isOn;
}
