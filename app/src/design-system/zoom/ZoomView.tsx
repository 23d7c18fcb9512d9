import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { hasNativeDriver, lasting, useAnimatedNumber } from '#app/design-system/motion';
import { isBrowser } from '#app/phone/platform';
import { type Area, type Camera, type Limits, moved, overview, showing, type Size } from './camera';
import { useZoomGestures } from './useZoomGestures';

export type ZoomViewHandle = {
  zoomBy(factor: number): void;
  /** Brings a part of the content into the view. */
  reveal(area: Area): void;
};

type Props = Limits & {
  ref?: Ref<ZoomViewHandle>;
  /** The size of its parent, which it fills. */
  size: Size;
  contentSize: Size;
  /** It grows from this scale until the subject fills the view. */
  initialScale: number;
  children: ReactNode;
};

const GLIDE = { easing: Easing.out(Easing.cubic), useNativeDriver: hasNativeDriver };
const MIDDLE = { x: 0, y: 0 };

/** Content to pan and zoom, by fingers or by mouse and wheel. */
export function ZoomView({ ref, size, contentSize, initialScale, children, ...limits }: Props) {
  // A view is scaled around its own middle.
  const shiftOf = ({ x, y, scale }: Camera) => ({
    x: (size.width - contentSize.width) / 2 - (x - contentSize.width / 2) * scale,
    y: (size.height - contentSize.height) / 2 - (y - contentSize.height / 2) * scale,
  });

  const first = { ...overview(size, limits), scale: initialScale };
  const camera = useRef(first);
  const [shift] = useState(() => new Animated.ValueXY(shiftOf(first)));
  const scale = useAnimatedNumber(initialScale);

  function jumpTo(target: Camera) {
    camera.current = target;
    shift.setValue(shiftOf(target));
    scale.setValue(target.scale);
  }

  function glideTo(target: Camera) {
    camera.current = target;
    const glide = { ...GLIDE, duration: lasting(350) };
    Animated.parallel([
      Animated.timing(shift, { ...glide, toValue: shiftOf(target) }),
      Animated.timing(scale, { ...glide, toValue: target.scale }),
    ]).start();
  }

  const gestures = useZoomGestures(move => jumpTo(moved(camera.current, move, limits)));
  useEffectOnChange(`${size.width}x${size.height}`, () => glideTo(overview(size, limits)));
  useImperativeHandle(ref, () => ({
    zoomBy: zoom => glideTo(moved(camera.current, { from: MIDDLE, to: MIDDLE, zoom }, limits)),
    reveal: area => glideTo(showing(camera.current, area, size)),
  }));

  return (
    <View {...gestures} style={[StyleSheet.absoluteFill, FRAME]}>
      <Animated.View
        style={[contentSize, { transform: [...shift.getTranslateTransform(), { scale }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

// With "hidden", a browser would scroll the frame to an element that takes the focus.
const FRAME: object = isBrowser
  ? { overflow: 'clip', touchAction: 'none', userSelect: 'none', cursor: 'grab' }
  : { overflow: 'hidden' };
