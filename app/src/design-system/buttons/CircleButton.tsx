import { useRef } from 'react';
import { Icon, type IconName, Touchable, type TouchableProps } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { circleButtonColors } from './buttonColors';
import { RotatingView, type RotatingViewHandle } from './RotatingView';

type Props = Omit<TouchableProps, 'children'> & {
  icon: IconName;
  secondary?: boolean;
  grey?: boolean;
  outlined?: boolean;
  small?: boolean;
  /** Looks disabled, but can still be pressed. */
  grayedOut?: boolean;
  /** The icon rotates 180° at each press. */
  animated?: boolean;
};

export function CircleButton({
  icon,
  secondary,
  grey,
  outlined,
  small,
  grayedOut,
  animated,
  onPress,
  ...props
}: Props) {
  const { colors } = useTheme();
  const rotation = useRef<RotatingViewHandle>(null);
  const disabled = grayedOut || props.disabled;
  const look = circleButtonColors(colors, { secondary, grey, outlined, disabled });

  return (
    <Disc
      role="button"
      accessible={false}
      focusable={false}
      {...props}
      onPress={event => {
        rotation.current?.animate();
        onPress?.(event);
      }}
      $isSmall={small}
      $background={look.background}
      $border={look.border}
    >
      <RotatingView ref={rotation} animated={animated}>
        <Icon name={icon} size={small ? 14 : 24} color={look.content} />
      </RotatingView>
    </Disc>
  );
}

const Disc = styled(Touchable)<{ $isSmall?: boolean; $background: string; $border?: string }>`
  width: ${({ $isSmall }) => ($isSmall ? 24 : 48)}px;
  height: ${({ $isSmall }) => ($isSmall ? 24 : 48)}px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ $isSmall }) => ($isSmall ? 22 : 24)}px;
  background-color: ${({ $background }) => $background};
  ${({ $border }) => $border && `border: 1px solid ${$border};`}
`;
