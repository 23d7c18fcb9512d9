import { Assets, type AssetsTypes } from '@zenta/core';
import type { ViewProps } from 'react-native';
import { Drawing } from '#app/design-system/Drawing';
import { useTheme } from '#app/design-system/styling';
import { AccessibleView } from './AccessibleView';

export type IconName = AssetsTypes.IconName;

export type IconProps = Pick<
  ViewProps,
  'style' | 'accessible' | 'accessibilityLabel' | 'testID'
> & {
  name: IconName;
  size?: number;
  width?: number;
  height?: number;
  color?: string;
  fill?: string;
  /** Adds a gap on its right: 8, or the number given. */
  onLeft?: boolean | number;
  onRight?: boolean | number;
  noImageRole?: boolean;
};

const marginOf = (side?: boolean | number) => (side === true ? 8 : side || 0);

export function Icon({
  name,
  size = 16,
  width = size,
  height = size,
  color,
  fill,
  onLeft,
  onRight,
  noImageRole,
  style,
  ...props
}: IconProps) {
  const { colors } = useTheme();
  const drawing = Assets.getIcon(name);
  if (!drawing) return null;

  return (
    <AccessibleView
      {...props}
      role={props.accessibilityLabel && !noImageRole ? 'img' : undefined}
      style={[{ marginRight: marginOf(onLeft), marginLeft: marginOf(onRight) }, style]}
    >
      <Drawing
        aria-hidden
        drawing={drawing}
        width={width}
        height={height}
        color={color ?? colors.grey.darker}
        fill={fill}
      />
    </AccessibleView>
  );
}
