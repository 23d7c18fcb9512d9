import {
  type AccessibleRef,
  useNextFocusAccessibleRefOnScreenChange,
} from '#app/design-system/accessibility/focus';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'ref'> & { accessibleRef?: AccessibleRef };

/** For a press that opens another screen: on return, the screen reader's focus comes back here. */
export function TouchableFocusOnBack({ accessibleRef, onPress, ...props }: Props) {
  const [ref, arm] = useNextFocusAccessibleRefOnScreenChange(accessibleRef);

  return (
    <Touchable
      accessible
      {...props}
      ref={ref}
      onPress={event => {
        arm();
        onPress?.(event);
      }}
    />
  );
}
