import { screen } from '@testing-library/react-native';
import { _private, ThemeProvider } from '#app/design-system/styling';
import { draw } from '#app/design-system/testing/draw';
import { withTextScale } from '#app/design-system/theme/textScale';
import { KelmUfrMessageCard } from './KelmUfrMessageCard';

it('keeps the lines of the message apart in large type', () => {
  draw(
    <ThemeProvider theme={withTextScale(_private.privateDefaultTheme, 2)}>
      <KelmUfrMessageCard kelmUfrMessage={{ content: '<p>Appelez-nous</p>' }} />
    </ThemeProvider>,
  );

  expect(screen.getByText('Appelez-nous')).toHaveStyle({ fontSize: 28, lineHeight: 36 });
});
