import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { _private, ThemeProvider } from '#app/design-system/styling';

const Surroundings = ({ children }: PropsWithChildren) => (
  <ThemeProvider theme={_private.privateDefaultTheme}>
    <NavigationContainer>{children}</NavigationContainer>
  </ThemeProvider>
);

/** Renders in a theme and a navigation, as on a phone that speaks French. */
export const draw = (element: ReactElement) => render(element, { wrapper: Surroundings });
