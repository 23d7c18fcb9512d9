export { css, default, ThemeProvider, useTheme } from 'styled-components/native';
export { activeTheme } from './theme/activeTheme';
export { shadowed } from './theme/shadowed';
export { spaced, type SpacingProps } from './theme/spaced';
export * from './theme/themes';
