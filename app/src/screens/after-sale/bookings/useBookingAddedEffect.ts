import { useNavigation } from '@react-navigation/native';
import { useEffectOnChange, usePreviousValue } from '#app/Hooks';

/** Runs `callback` when `count` grows while the screen has the focus. */
export function useBookingAddedEffect(callback: () => void, count: number) {
  const navigation = useNavigation();
  const previous = usePreviousValue(count);

  useEffectOnChange(count, () => {
    if (previous !== undefined && count > previous && navigation.isFocused()) callback();
  });
}
