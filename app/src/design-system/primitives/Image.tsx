import { Assets, type AssetsTypes } from '@zenta/core';
import { Drawing, type DrawingProps } from '#app/design-system/Drawing';
import { isBrowser } from '#app/phone/platform';

export type ImageName = AssetsTypes.ImageName;

type Props = Omit<DrawingProps, 'fill' | 'pointerEvents'> & {
  name: ImageName;
  size?: number;
  allowPointerEvents?: boolean;
};

export function Image({
  name,
  size = 16,
  width = size,
  height = size,
  allowPointerEvents = true,
  style,
  accessibilityLabel,
  ...props
}: Props) {
  const drawing = Assets.getImage(name);
  if (!drawing) return null;

  // A browser is not told the name of a picture's file: such a picture is decoration there.
  const label = isBrowser && accessibilityLabel === name ? undefined : accessibilityLabel;

  return (
    <Drawing
      {...(label ? { role: 'img', accessibilityLabel: label } : { 'aria-hidden': true })}
      {...props}
      drawing={drawing}
      width={width}
      height={height}
      style={[{ pointerEvents: allowPointerEvents ? 'auto' : 'none' }, style]}
    />
  );
}
