import { RadioCentre, RadioRing } from '../primitives/Radio';
import { useTheme } from '../styling';

export function RadioDot({ isSelected }: { isSelected?: boolean }) {
  const { colors } = useTheme();
  return <RadioRing>{isSelected ? <RadioCentre $color={colors.primary.dark} /> : null}</RadioRing>;
}
