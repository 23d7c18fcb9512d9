import { Store } from '@zenta/core';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider, useDispatch } from 'react-redux';
import { _private, ThemeProvider } from '#app/design-system/styling';
import { withTextScale } from '#app/design-system/theme/textScale';
import { Provider as IntlProvider } from '#app/intl';
import { APIConfig } from '#app/navigation/store/APIConfig';
import { GalleryNavigation } from './GalleryNavigation';
import { OptionsProvider, useOptions } from './options';

/** Every component in all its states, for developers. `npm run gallery` opens it. */
export function Gallery() {
  const [{ store }] = useState(() => Store.initStore({ APIConfig }));

  return (
    <OptionsProvider>
      <StoreProvider store={store}>
        <Surroundings>
          <GalleryNavigation />
        </Surroundings>
      </StoreProvider>
    </OptionsProvider>
  );
}

function Surroundings({ children }: PropsWithChildren) {
  const { theme: variant, lang, text } = useOptions().options;
  const dispatch = useDispatch();

  const theme = useMemo(() => {
    const { privateDefaultTheme, privateHighContrastTheme } = _private;
    const base = variant === 'contrast' ? privateHighContrastTheme : privateDefaultTheme;
    return withTextScale(base, Number(text) / 100);
  }, [variant, text]);

  useEffect(() => {
    dispatch(Store.Locale.actions.setUserChosenLocale(lang === 'en' ? 'en-GB' : 'fr-FR'));
  }, [dispatch, lang]);

  return (
    <ThemeProvider theme={theme}>
      <SafeAreaProvider>
        <IntlProvider>{children}</IntlProvider>
      </SafeAreaProvider>
    </ThemeProvider>
  );
}
