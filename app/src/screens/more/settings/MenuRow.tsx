import type { Ref } from 'react';
import type { View } from 'react-native';
import { Icon, type IconName, Touchable } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { ItemList } from '#app/DesignSystem';

type Props = { label: string; icon: IconName; isLast?: boolean; ref?: Ref<View>; onPress(): void };

export function MenuRow({ label, icon, isLast, ref, onPress }: Props) {
  const { main } = useTheme().colors.primary;

  return (
    <Touchable ref={ref} role="button" onPress={onPress}>
      <ItemList
        value={label}
        iconName={icon}
        iconSize="big"
        iconColor={main}
        border={isLast ? 'none' : 'bottom'}
        rightElement={<Icon name="arrowRight16" color={main} />}
        style={ROW}
      />
    </Touchable>
  );
}

export const ROW = { minHeight: 40 };
