import { Assets, type AssetsTypes } from '@zenta/core';
import { Drawing, type DrawingProps } from '../Drawing';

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
  ...props
}: Props) {
  const drawing = Assets.getImage(name);
  if (!drawing) return null;

  return (
    <Drawing
      {...(props.accessibilityLabel ? { role: 'img' } : { 'aria-hidden': true })}
      {...props}
      drawing={drawing}
      width={width}
      height={height}
      style={[{ pointerEvents: allowPointerEvents ? 'auto' : 'none' }, style]}
    />
  );
}
