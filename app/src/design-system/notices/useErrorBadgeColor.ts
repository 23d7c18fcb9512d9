import { useTheme } from '#app/design-system/styling';

/** The pink of a text on an error badge. The main pink is too pale there for high contrast. */
export function useErrorBadgeColor() {
  const { colors, variant } = useTheme();
  return variant === 'contrast' ? colors.state.error.dark : colors.state.error.main;
}
