import { memo } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import styled, { activeTheme, shadowed } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { width as windowWidth } from '#app/design-system/windowMetrics';
import { isANDROID } from '#app/phone/platform';
import { useFlaps } from './useFlaps';

type Props = { values: readonly string[]; value: string; style?: StyleProp<ViewStyle> };

export const SplitFlapDigit = memo(function SplitFlapDigit({ values, value, style }: Props) {
  const { shown, previous, flip } = useFlaps(values, value);

  const during = <Value extends number[] | string[]>(inputRange: number[], outputRange: Value) =>
    flip.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const turning = (range: number[], angles: string[]) => [
    { perspective: 100 },
    { rotateX: during(range, angles) },
  ];

  const covered = { opacity: during([0.99, 1], [1, 0]) };
  const shade = { opacity: during([0.2, 0.5, 1], [0, 0.3, 0.8]) };
  const landing = {
    opacity: during([0.49, 0.5], [0, 1]),
    transform: turning([0.5, 1], ['-270deg', '-360deg']),
  };
  const falling = {
    opacity: during([0.5, 0.51], [1, 0]),
    transform: turning([0, 0.5], ['0deg', '-90deg']),
  };

  return (
    <RaisedCard style={style}>
      <UpperHalf>
        <UpperFigure>{shown}</UpperFigure>
      </UpperHalf>
      <LowerHalf style={covered}>
        <LowerFigure>{previous}</LowerFigure>
        <Shade style={shade} />
      </LowerHalf>
      <LowerHalf style={landing}>
        <LowerFigure>{shown}</LowerFigure>
      </LowerHalf>
      <UpperHalf style={falling}>
        <UpperFigure>{previous}</UpperFigure>
      </UpperHalf>
      <Hinge />
    </RaisedCard>
  );
});

const SCALE = windowWidth <= 350 ? 0.85 : 1;
const WIDTH = 35 * SCALE;
const HEIGHT = 46 * SCALE;
const LIFT = isANDROID ? 4 : 0;

const Card = styled.View`
  width: ${WIDTH}px;
  height: ${HEIGHT}px;
  border-radius: 1px;
`;

const RaisedCard = shadowed(Card);

const Half = styled(Animated.View)`
  position: absolute;
  width: ${WIDTH}px;
  height: ${HEIGHT / 2}px;
  overflow: hidden;
  background-color: ${activeTheme.colors.common.white};
`;

const UpperHalf = styled(Half)`
  top: 0;
  transform-origin: bottom;
`;

const LowerHalf = styled(Half)`
  bottom: 0;
  transform-origin: top;
`;

const UpperFigure = styled.Text.attrs({ allowFontScaling: false })`
  position: absolute;
  top: ${-LIFT}px;
  width: ${WIDTH}px;
  height: ${HEIGHT}px;
  color: ${activeTheme.colors.secondary.main};
  font-family: '${fontFamiliesByWeight.bold}';
  font-size: ${36 * SCALE}px;
  line-height: ${HEIGHT}px;
  text-align: center;
`;

const LowerFigure = styled(UpperFigure)`
  top: ${-HEIGHT / 2 - LIFT}px;
`;

const Shade = styled(Animated.View)`
  flex: 1;
  background-color: ${activeTheme.colors.grey.light};
`;

const Hinge = styled.View`
  position: absolute;
  top: ${HEIGHT / 2}px;
  right: 2px;
  left: 2px;
  height: 0.5px;
  background-color: ${activeTheme.colors.state.disabled.background};
`;
