import { RadioCentre, RadioRing } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';

export function RadioDot({ isSelected }: { isSelected?: boolean }) {
  const { colors } = useTheme();
  return <RadioRing>{isSelected ? <RadioCentre $color={colors.primary.dark} /> : null}</RadioRing>;
}
