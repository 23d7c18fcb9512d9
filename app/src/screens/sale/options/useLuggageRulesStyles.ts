import { useTheme } from '#app/design-system/styling';

export function useLuggageRulesStyles() {
  const { primary, secondary } = useTheme().colors;
  const heading = { color: primary.main };
  const stressed = { color: secondary.main };

  return { h1: heading, h2: heading, h3: heading, h4: heading, b: stressed, strong: stressed };
}
