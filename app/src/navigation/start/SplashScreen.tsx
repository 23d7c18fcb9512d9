import { useEffect, useState } from 'react';
import { BrandLettering } from '#app/design-system/BrandLogo';
import { Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { height } from '#app/design-system/windowMetrics';
import { useIntl } from '#app/intl';
import { Keyframes } from '#app/phone/drawing/keyframes';
import { appWindow } from '#app/phone/window/appWindow';
import { OVERHANG, TRAIN } from './splashMotions';
import { useSplashAnimation } from './useSplashAnimation';

const LOGO_SIZE = 126;
const BOOT_SPLASH_MS = 50;

export function SplashScreen({ onAnimationEnd }: { onAnimationEnd(): void }) {
  const { t } = useIntl();
  const { colors } = useTheme();
  // It does not change when the restored store has another language.
  const [slogan] = useState(() => t('splashScreen.label'));
  const { motions, hasEnded } = useSplashAnimation(onAnimationEnd);

  useEffect(() => {
    const timer = setTimeout(appWindow.hideBootSplash, BOOT_SPLASH_MS);
    return () => clearTimeout(timer);
  }, []);

  if (hasEnded) return null;

  return (
    <Window testID="splash">
      <Panel motion={motions.panel}>
        <Keyframes motion={motions.logo}>
          <Disc motion={motions.disc} />
          <Lettering motion={motions.lettering}>
            <BrandLettering width={LOGO_SIZE} height={LOGO_SIZE} />
          </Lettering>
        </Keyframes>
        <Keyframes motion={motions.slogan}>
          {slogan.map(line => (
            <Text key={line} centered size="xl" weight={500} color={colors.common.white}>
              {line}
            </Text>
          ))}
        </Keyframes>
        <Track motion={motions.train}>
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

const Panel = styled(Keyframes)`
  height: ${height + OVERHANG}px;
  align-items: center;
  justify-content: center;
  background-color: ${activeTheme.colors.primary.main};
`;

const Disc = styled(Keyframes)`
  width: ${LOGO_SIZE}px;
  height: ${LOGO_SIZE}px;
  border-radius: ${LOGO_SIZE / 2}px;
  background-color: ${activeTheme.colors.secondary.main};
`;

const Lettering = styled(Keyframes)`
  position: absolute;
`;

const Track = styled(Keyframes)`
  position: absolute;
  bottom: ${OVERHANG}px;
`;
