import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import {
  type AccessibleRef,
  useFocusAccessibleRefOnScreenChange,
} from '#app/design-system/accessibility/focus';
import { CropedZentaLogo } from '#app/design-system/headers/CropedZentaLogo';
import { StatusBar } from '#app/design-system/headers/StatusBar';
import { hasNativeDriver, lasting, useAnimatedNumber } from '#app/design-system/motion';
import { Box, Image, type ImageName, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { width as windowWidth } from '#app/design-system/windowMetrics';

type TrainProps = {
  /** The train is painted as far as the customer's profile is complete. */
  completionRate?: number;
  withAnimation?: boolean;
  displayClassicAndHighSpeedTrains?: boolean;
};

type Props = TrainProps & {
  title?: string;
  subtitle?: string;
  bigTitle?: string;
  accessibleRef?: AccessibleRef;
  noStatusBar?: boolean;
  noLogo?: boolean;
  allowFontScaling?: boolean;
  withDisplayTrain?: boolean;
};

/** The blue band at the top of a tab. */
export function TrainHeader(props: Props) {
  const { title, subtitle, bigTitle, allowFontScaling = true } = props;
  const { white } = useTheme().colors.common;
  const headingRef = useFocusAccessibleRefOnScreenChange(props.accessibleRef);

  return (
    <>
      {props.noStatusBar ? null : <StatusBar color="main" />}
      {props.noLogo ? null : <CropedZentaLogo />}
      <Band>
        <Heading ref={headingRef} accessible role="heading" paddingHorizontal="xs">
          {bigTitle ? (
            <Text centered size="xl" weight={500} color={white}>
              {bigTitle}
            </Text>
          ) : null}
          {title ? (
            <Text centered size="l" weight={500} color={white} allowFontScaling={allowFontScaling}>
              {title}
            </Text>
          ) : null}
          {subtitle ? (
            <Text centered color={white}>
              {subtitle}
            </Text>
          ) : null}
        </Heading>
        {props.withDisplayTrain ? <Train {...props} /> : null}
      </Band>
    </>
  );
}

const TRAINS: Partial<Record<number, ImageName>> = {
  0: 'zentaTrainWithFloors0',
  25: 'zentaTrainWithFloors25',
  50: 'zentaTrainWithFloors50',
  75: 'zentaTrainWithFloors75',
};

function Train({ completionRate = 100, withAnimation = false, ...props }: TrainProps) {
  const transform = useSlideIn(withAnimation);

  return (
    <Track style={{ transform }}>
      {props.displayClassicAndHighSpeedTrains ? (
        <Image
          name="zentaClassicAndHighSpeedTrains"
          width="100%"
          height={40}
          preserveAspectRatio="xMidYMax meet"
        />
      ) : (
        <Image name={TRAINS[completionRate] ?? 'zentaTrainWithFloors100'} width={328} height={19} />
      )}
    </Track>
  );
}

function useSlideIn(isAnimated: boolean) {
  const progress = useAnimatedNumber(isAnimated ? 0 : 1);

  useEffect(() => {
    if (!isAnimated) return;
    const slide = Animated.timing(progress, {
      toValue: 1,
      delay: lasting(1000),
      duration: lasting(1500),
      easing: Easing.bezier(0.53, 1, 0.1, 1.05),
      useNativeDriver: hasNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [isAnimated, progress]);

  const along = (outputRange: number[]) =>
    progress.interpolate({ inputRange: [0, 1, 1.4], outputRange });
  return [{ translateX: along([-1.7 * windowWidth, 0, 80]) }, { scaleX: along([1.7, 1, 0.6]) }];
}

const Band = styled.View`
  overflow: hidden;
  background-color: ${activeTheme.colors.primary.main};
`;

const Heading = styled(Box)`
  gap: ${activeTheme.spaces.xxxs}px;
  padding-top: ${activeTheme.spaces.xxs}px;
  padding-bottom: ${activeTheme.spaces.xs}px;
`;

const Track = styled(Animated.View)`
  align-items: center;
`;
