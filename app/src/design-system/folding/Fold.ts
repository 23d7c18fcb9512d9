import { useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import styled from '#app/design-system/styling';

/** The clipping view whose height is animated. */
export const Fold = styled(Animated.View)`
  overflow: hidden;
`;

/** Out of the layout flow, so that it keeps its full height while it is clipped. */
export const FoldContent = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
`;

/** A hidden screen measures 0, which must not collapse its open sections. */
export function useContentHeight() {
  const [height, setHeight] = useState<number>();
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height) setHeight(layout.height);
  };
  return [height, onLayout] as const;
}
