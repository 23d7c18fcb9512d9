import { LinearGradient as Gradient } from 'expo-linear-gradient';
import styled, { useTheme, zIndex } from '#app/design-system/styling';

type Colors = readonly [string, string, ...string[]];

type Props = {
  height?: number;
  isBottom?: boolean;
  /** From the edge inwards. */
  gradientColors?: Colors;
};

/** A fading edge. It lies over what follows it, or with `isBottom` over what precedes it. */
export function LinearGradient({ height = 50, isBottom, gradientColors }: Props) {
  const { white } = useTheme().colors.common;
  const colors = gradientColors ?? [`${white}ff`, `${white}00`];
  const Edge = isBottom ? BottomEdge : TopEdge;

  return (
    <Edge $height={height}>
      <Gradient {...(isBottom && UPWARDS)} colors={colors} style={{ height }} />
    </Edge>
  );
}

const UPWARDS = { start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0 } };

const TopEdge = styled.View<{ $height: number }>`
  margin-bottom: ${({ $height }) => -$height}px;
  z-index: ${zIndex.elevated};
  pointer-events: none;
`;

const BottomEdge = styled.View<{ $height: number }>`
  width: 100%;
  margin-top: ${({ $height }) => -$height}px;
  pointer-events: none;
`;
