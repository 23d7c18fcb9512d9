import { Icon, type IconName, Touchable, type TouchableProps } from '#app/design-system/primitives';

const TARGET_SIZE = 44;

type Props = Omit<TouchableProps, 'children' | 'style'> & {
  icon: IconName;
  size?: number;
  color?: string;
  accessibilityLabel: string;
};

/** A pressable icon. It takes only the icon's space, and has a larger touch area. */
export function IconButton({ icon, size = 16, color, ...props }: Props) {
  const reach = (TARGET_SIZE - size) / 2;

  return (
    <Touchable
      role="button"
      {...props}
      style={{ padding: reach, margin: -reach, borderRadius: TARGET_SIZE / 2 }}
    >
      <Icon name={icon} size={size} color={color} />
    </Touchable>
  );
}
