import { Assets, type AssetsTypes } from '@zenta/core';
import { Image as FileImage, type ImageProps } from 'react-native';
import { Drawing, type DrawingProps } from '#app/design-system/Drawing';
import { isBrowser } from '#app/phone/platform';

export type ImageName = AssetsTypes.ImageName;

type Props = Omit<DrawingProps, 'fill' | 'pointerEvents' | 'style'> & {
  name: ImageName;
  style?: ImageProps['style'];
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
  const { type, asset } = Assets.getImage(name);
  // A browser is not told the name of a picture's file: such a picture is decoration there.
  const label = isBrowser && accessibilityLabel === name ? undefined : accessibilityLabel;
  const spoken = label
    ? ({ role: 'img', accessibilityLabel: label } as const)
    : { 'aria-hidden': true };

  if (type === 'png')
    return (
      <FileImage
        {...spoken}
        source={asset}
        resizeMode="contain"
        style={[{ width, height }, style]}
      />
    );

  return (
    <Drawing
      {...spoken}
      {...props}
      drawing={asset}
      width={width}
      height={height}
      style={[{ pointerEvents: allowPointerEvents ? 'auto' : 'none' }, style]}
    />
  );
}
