export { css, default, ThemeContext, ThemeProvider, useTheme } from 'styled-components/native';
export { activeTheme } from './theme/activeTheme';
export { ownProps } from './theme/ownProps';
export { shadowed, shadowOf } from './theme/shadowed';
export { spaced, type SpacingProps } from './theme/spaced';
export * from './theme/themes';
