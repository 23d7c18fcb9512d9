import { Platform, Pressable, type PressableProps } from 'react-native';

/** A button that announces whether it is selected. A browser calls that state "pressed". */
export function Choice({ selected = false, ...props }: PressableProps & { selected?: boolean }) {
  const state = { [Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: selected };
  return <Pressable role="button" {...state} {...props} />;
}
