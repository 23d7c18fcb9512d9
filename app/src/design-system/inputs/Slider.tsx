import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { onKeys } from '#app/design-system/accessibility/keyboard';
import styled, { activeTheme, shadowed } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';

type Props = {
  label: string;
  value: number;
  /** The value as a screen reader says it. */
  valueText: string;
  max: number;
  onChange(value: number): void;
};

const THUMB_SIZE = 24;
/** The number of key presses from one end to the other. */
const KEY_STEPS = 20;

/** Picks a whole number from 0 to `max`. */
export function Slider({ label, value, valueText, max, onChange }: Props) {
  const [width, setWidth] = useState(0);
  const startOnPage = useRef(0);
  const travel = Math.max(width - THUMB_SIZE, 1);
  const position = max ? (value / max) * travel : 0;

  const change = (wanted: number) => {
    if (max > 0) onChange(Math.min(Math.max(Math.round(wanted), 0), max));
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    change(((nativeEvent.pageX - startOnPage.current) / travel) * max);

  const step = Math.ceil(max / KEY_STEPS);
  const increase = () => change(value + step);
  const decrease = () => change(value - step);

  return (
    <Frame
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={Math.round(value)}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        nativeEvent.actionName === 'increment' ? increase() : decrease()
      }
      {...onKeys({
        ArrowRight: increase,
        ArrowUp: increase,
        ArrowLeft: decrease,
        ArrowDown: decrease,
        Home: () => change(0),
        End: () => change(max),
      })}
      style={IN_BROWSER}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={event => {
        const { pageX, locationX } = event.nativeEvent;
        startOnPage.current = pageX - locationX + THUMB_SIZE / 2;
        follow(event);
        // On Android this stops a scroll view from taking over the gesture.
        return true;
      }}
      onResponderMove={follow}
    >
      <Track>
        <Covered style={{ width: position + THUMB_SIZE / 2 }} />
      </Track>
      <Thumb style={{ left: position }} />
    </Frame>
  );
}

const IN_BROWSER: object = isBrowser ? { touchAction: 'none', cursor: 'pointer' } : {};

// It takes every touch itself, so that `locationX` counts from its own edge.
const Frame = styled.View`
  height: 44px;
  justify-content: center;
  pointer-events: box-only;
`;

const Track = styled.View`
  border-radius: 2px;
  background-color: ${activeTheme.colors.grey.lighter};
`;

const Covered = styled.View`
  height: 4px;
  border-radius: 2px;
  background-color: ${activeTheme.colors.primary.main};
`;

const Thumb = shadowed(styled.View`
  position: absolute;
  width: ${THUMB_SIZE}px;
  height: ${THUMB_SIZE}px;
  border: 2px solid ${activeTheme.colors.common.white};
  border-radius: ${THUMB_SIZE / 2}px;
  background-color: ${activeTheme.colors.primary.main};
`);
