import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useTiming } from '#app/design-system/motion';
import { Touchable } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { screenReader } from '#app/phone/accessibility/screenReader';

type Props = {
  checked?: boolean;
  /** Called once the knob's animation has ended. */
  onChange?(checked: boolean): void;
  /** Handles the press instead of the switch itself. */
  onPress?(): void;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

const KNOB = 24;
const SLIDE = { durationMs: 250, easing: Easing.inOut(Easing.cubic) };

export function InputSwitch(props: Props) {
  const { checked = false, disabled, accessibilityLabel = '' } = props;
  const { t } = useIntl();
  // Where a press sends the knob. Afterwards it follows `checked` again, also if that has not changed.
  const [wish, setWish] = useState<boolean>();
  const translateX = useTiming((wish ?? checked) ? KNOB : 0, SLIDE);

  const announcementOf = (isOn: boolean) =>
    `${accessibilityLabel}, ${t(isOn ? 'common.accessibility.on' : 'common.accessibility.off')}`;
  const announcement = announcementOf(checked);
  useEffect(() => screenReader.announce(announcement), [announcement]);

  const arrive = useEffectEvent((isOn: boolean) => {
    setWish(undefined);
    props.onChange?.(isOn);
  });
  useEffect(() => {
    if (wish === undefined) return;
    const timer = setTimeout(() => arrive(wish), SLIDE.durationMs);
    return () => clearTimeout(timer);
  }, [wish]);

  const toggle = () => {
    setWish(!checked);
    screenReader.announce(announcementOf(!checked));
  };

  const moved = { transform: [{ translateX }] };
  return (
    <Track
      noFeedback
      role="switch"
      aria-checked={checked}
      aria-label={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      hitSlop={12}
      disabled={disabled}
      onPress={() => (props.onPress ?? toggle)()}
    >
      <Cover style={moved} />
      <Knob testID="circle" style={moved} $isOn={checked} />
    </Track>
  );
}

const Track = styled(Touchable)`
  width: ${2 * KNOB}px;
  height: ${KNOB}px;
  overflow: hidden;
  border-radius: ${KNOB / 2}px;
  background-color: ${activeTheme.colors.primary.main};
  opacity: ${({ disabled }) => (disabled ? 0.5 : 1)};
`;

const Cover = styled(Animated.View)`
  position: absolute;
  inset: 0;
  border-radius: ${KNOB / 2}px;
  background-color: ${activeTheme.colors.grey.light};
`;

const Knob = styled(Animated.View)<{ $isOn: boolean }>`
  width: ${KNOB}px;
  height: ${KNOB}px;
  border: 1px solid
    ${({ theme: { colors }, $isOn }) => ($isOn ? colors.primary.main : colors.grey.dark)};
  border-radius: ${KNOB / 2}px;
  background-color: ${activeTheme.colors.common.white};
`;
