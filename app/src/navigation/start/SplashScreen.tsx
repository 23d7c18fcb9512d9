import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { BrandLettering } from '../../design-system/BrandLogo';
import { Image, Text } from '../../design-system/primitives';
import styled, { activeTheme, useTheme } from '../../design-system/styling';
import { height, width } from '../../design-system/windowMetrics';
import { useIntl } from '../../intl';
import { appWindow } from '../../phone/window/appWindow';
import { OVERHANG, useSplashAnimation } from './useSplashAnimation';

const LOGO_SIZE = 126;
const LOGO_RISE = 60;
const TRAIN = { width: 991, height: 61 };
/** How much of the train's nose stays out of the window's far half when it stops. */
const TRAIN_STOP = 170;
const BOOT_SPLASH_MS = 50;

const between = (progress: Animated.Value, from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

export function SplashScreen({ onAnimationEnd }: { onAnimationEnd(): void }) {
  const { t } = useIntl();
  const { colors } = useTheme();
  // It does not change when the restored store has another language.
  const [slogan] = useState(() => t('splashScreen.label'));
  const { logoScale, lettering, reveal, train, exit, opacity, hasEnded } =
    useSplashAnimation(onAnimationEnd);

  useEffect(() => {
    const timer = setTimeout(appWindow.hideBootSplash, BOOT_SPLASH_MS);
    return () => clearTimeout(timer);
  }, []);

  if (hasEnded) return null;

  const offWindow = (width + TRAIN.width) / 2;
  return (
    <Window testID="splash">
      <Panel style={{ height: height + OVERHANG, opacity, transform: [{ translateY: exit }] }}>
        <Animated.View style={{ transform: [{ translateY: between(reveal, 0, -LOGO_RISE) }] }}>
          <Disc style={{ transform: [{ scale: logoScale }] }} />
          <Lettering style={{ opacity: lettering }}>
            <BrandLettering width={LOGO_SIZE} height={LOGO_SIZE} />
          </Lettering>
        </Animated.View>
        <Animated.View
          style={{ opacity: reveal, transform: [{ translateY: between(reveal, -LOGO_RISE, 0) }] }}
        >
          {slogan.map(line => (
            <Text key={line} centered size="xl" weight={500} color={colors.common.white}>
              {line}
            </Text>
          ))}
        </Animated.View>
        <Track
          style={{
            transform: [{ translateX: between(train, -offWindow, offWindow - TRAIN_STOP) }],
          }}
        >
          <Image name="zentaTrainWithFloors100" {...TRAIN} />
        </Track>
      </Panel>
    </Window>
  );
}

const Window = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  overflow: hidden;
`;

const Panel = styled(Animated.View)`
  align-items: center;
  justify-content: center;
  background-color: ${activeTheme.colors.primary.main};
`;

const Disc = styled(Animated.View)`
  width: ${LOGO_SIZE}px;
  height: ${LOGO_SIZE}px;
  border-radius: ${LOGO_SIZE / 2}px;
  background-color: ${activeTheme.colors.secondary.main};
`;

const Lettering = styled(Animated.View)`
  position: absolute;
`;

const Track = styled(Animated.View)`
  position: absolute;
  bottom: ${OVERHANG}px;
`;
