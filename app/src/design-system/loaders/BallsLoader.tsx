import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** From back to front. A pale ball trails each blue one. */
const BALLS = [
  { group: 'primary', shade: 'dark', opacity: 0.2, delayMs: 435 },
  { group: 'primary', shade: 'main', opacity: 1, delayMs: 400 },
  { group: 'primary', shade: 'dark', opacity: 0.2, delayMs: 235 },
  { group: 'primary', shade: 'main', opacity: 1, delayMs: 200 },
  { group: 'secondary', shade: 'dark', opacity: 1, delayMs: 0 },
] as const;

export function BallsLoader() {
  const { t } = useIntl();
  const { colors } = useTheme();
  const [distance, setDistance] = useState<number>();
  const balls = useRollingBalls(distance);

  return (
    <Track
      accessible
      role="progressbar"
      accessibilityLabel={t('common.accessibility.loading')}
      onLayout={({ nativeEvent: { layout } }) => setDistance(first => first ?? layout.width - 30)}
    >
      {balls.map(({ group, shade, opacity, delayMs, marginLeft }) => (
        <Ball
          key={delayMs}
          style={{ backgroundColor: colors[group][shade], opacity, marginLeft }}
        />
      ))}
    </Track>
  );
}

/** In the middle of a page that has nothing else to show yet. */
export const CentredBallsLoader = () => (
  <Centre>
    <BallsLoader />
  </Centre>
);

function useRollingBalls(distance?: number) {
  const [balls] = useState(() =>
    BALLS.map(ball => ({ ...ball, marginLeft: new Animated.Value(0) })),
  );

  useEffect(() => {
    if (distance === undefined) return;

    const easing = Easing.bezier(0.45, 1.1, 0.75, 0.95);
    const passTo = (toValue: number) =>
      Animated.parallel(
        balls.map(({ marginLeft, delayMs: delay }) =>
          Animated.timing(marginLeft, {
            toValue,
            delay,
            duration: 1000,
            easing,
            useNativeDriver: false,
          }),
        ),
      );

    const loop = Animated.loop(Animated.sequence([passTo(distance), passTo(0)]));
    loop.start();
    return () => loop.stop();
  }, [balls, distance]);

  return balls;
}

const Centre = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;

const Track = styled.View`
  width: 50%;
  min-height: 40px;
  flex-direction: row;
  align-items: center;
`;

const Ball = styled(Animated.View)`
  position: absolute;
  width: 40px;
  height: 40px;
  border-radius: 20px;
`;
