import { render, screen } from '@testing-library/react-native';
import { Theme } from '@zenta/core';
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { _private, activeTheme, spaced, type SpacingProps, ThemeProvider } from './styling';

const { privateDefaultTheme, privateHighContrastTheme } = _private;
const Box = spaced(View);

const draw = (node: ReactNode) =>
  render(<ThemeProvider theme={privateDefaultTheme}>{node}</ThemeProvider>);

it.each([
  [undefined, 'normal'],
  ['contrast', 'contrast'],
  ['sepia', 'contrast'],
])('asked for the variant %s, the theme is %s', (asked, variant) => {
  expect(Theme.getTheme(asked).variant).toBe(variant);
});

it('a placeholder reads the theme that it is drawn in', () => {
  const { main } = activeTheme.colors.state.neutral;

  expect(main({ theme: privateDefaultTheme })).toBe('#0096CA');
  expect(main({ theme: privateHighContrastTheme })).toBe('#1C72AC');
});

it.each<[string, SpacingProps, object]>([
  ['no space', {}, {}],
  ['0', { marginTop: 0 }, { marginTop: 0 }],
  [
    'one side apart',
    { padding: 'xs', paddingTop: 'xxs' },
    { paddingTop: 8, paddingRight: 16, paddingBottom: 16, paddingLeft: 16 },
  ],
])(
  'a box with %s gets its styles, and passes none of these props to the view',
  (_, spacing, rules) => {
    const ref = createRef<View>();
    draw(<Box testID="box" innerRef={ref} {...spacing} />);
    const { style, ...props } = screen.getByTestId('box').props;

    expect(StyleSheet.flatten(style)).toEqual(rules);
    expect(props).toEqual({ testID: 'box' });
    expect(ref.current).not.toBeNull();
  },
);
