import { useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import styled from '../styling';

/** The window whose height is animated. */
export const Fold = styled(Animated.View)`
  overflow: hidden;
`;

/** Out of the flow, so that it keeps its full height however little of it the window shows. */
export const FoldContent = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
`;

/** A screen that is hidden measures 0, which must not fold what is open on it. */
export function useContentHeight() {
  const [height, setHeight] = useState<number>();
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height) setHeight(layout.height);
  };
  return [height, onLayout] as const;
}
