import { Assets, type AssetsTypes } from '@zenta/core';
import { memo } from 'react';
import type { AccessibilityProps, ViewProps } from 'react-native';
import { G, Path, Svg } from '#app/phone/drawing/svg';

export type DrawingProps = AccessibilityProps &
  Pick<ViewProps, 'style' | 'pointerEvents' | 'testID'> & {
    width?: number | `${number}%`;
    height?: number | `${number}%`;
    preserveAspectRatio?: string;
    /** Tints an icon. Pictures keep their own colours. */
    color?: string;
    /** The second colour of an icon, for its highlighted detail. */
    fill?: string;
  };

type Props = DrawingProps & { drawing: AssetsTypes.Drawing };

export const Drawing = memo(function Drawing({ drawing, fill, ...props }: Props) {
  const { width, height, lineWidth, shapes, accent = Assets.TINT } = drawing;

  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props}>
      <G strokeWidth={lineWidth} strokeLinecap="round" strokeLinejoin="round">
        {draw(shapes, fill ?? accent)}
      </G>
    </Svg>
  );
});

function draw(shapes: AssetsTypes.Shape[], accent: string) {
  const paint = (colour = 'none') => (colour === Assets.ACCENT ? accent : colour);

  return shapes.map((shape, index) =>
    'shapes' in shape ? (
      <G key={index} transform={shape.transform}>
        {draw(shape.shapes, accent)}
      </G>
    ) : (
      <Path key={index} {...shape} fill={paint(shape.fill)} stroke={paint(shape.stroke)} />
    ),
  );
}
