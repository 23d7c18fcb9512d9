import { Store } from '@zenta/core';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider, useDispatch } from 'react-redux';
import { _private, type AppTheme, ThemeProvider } from '../design-system/styling';
import { useTypeface } from '../design-system/theme/useTypeface';
import { Provider as IntlProvider } from '../intl';
import { APIConfig } from '../navigation/store/APIConfig';
import { GalleryNavigation } from './GalleryNavigation';
import { OptionsProvider, useOptions } from './options';
import { SteeredApp } from './SteeredApp';

/** Every component in all its states, for developers. `npm run gallery` opens it. */
export function Gallery() {
  const [isWholeApp] = useState(() => globalThis.location?.search === '?page=app');
  return isWholeApp ? <SteeredApp /> : <Pages />;
}

function Pages() {
  const [{ store }] = useState(() => Store.initStore({ APIConfig }));
  if (!useTypeface()) return null;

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

/** A browser has no setting for the size of text, so the theme plays the phone's. */
function withTextScale(theme: AppTheme, scale: number): AppTheme {
  const sizes = Object.entries(theme.font.size).map(([name, size]) => [name, size * scale]);
  return { ...theme, font: { size: Object.fromEntries(sizes) } };
}
