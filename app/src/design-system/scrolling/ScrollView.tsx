import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';
import { type Scroller, ScrollViewContext } from '#app/design-system/hooks/useScroll';
import { Icon, LinearGradient } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';
import { contentOf } from './contentOf';
import { useKeyboardScroll } from './useKeyboardScroll';

type Props = ScrollViewProps & {
  ref?: Ref<NativeScrollView>;
  /** Hints that more lies below, until the first scroll. */
  withBottomIndicator?: boolean;
  /** Six digits: it gets an opacity appended. */
  bottomIndicatorColor?: string;
  /** What shows above the content when that is pulled down. */
  backgroundBounceTopColor?: string;
};

export function ScrollView({
  ref,
  withBottomIndicator,
  bottomIndicatorColor,
  backgroundBounceTopColor,
  children,
  ...props
}: Props) {
  const view = useRef<NativeScrollView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  useKeyboardScroll(view);

  const scroller = useMemo<Scroller>(
    () => ({
      scrollTo: y => view.current?.scrollTo({ y }),
      getScrollViewNode: () => contentOf(view.current),
    }),
    [],
  );
  const { hasMoreBelow, watchers } = useMoreBelow(props);

  return (
    <ScrollViewContext value={scroller}>
      <NativeScrollView
        contentContainerStyle={GROWING}
        // Otherwise the first press on a button only closes the keyboard.
        keyboardShouldPersistTaps="handled"
        {...(withBottomIndicator && NO_BOUNCE)}
        {...props}
        {...(withBottomIndicator && watchers)}
        ref={view}
      >
        {backgroundBounceTopColor ? <Overscroll $color={backgroundBounceTopColor} /> : null}
        {children}
      </NativeScrollView>
      {withBottomIndicator && hasMoreBelow ? (
        <BottomIndicator color={bottomIndicatorColor} />
      ) : null}
    </ScrollViewContext>
  );
}

// A browser reports no drags, and is also scrolled by wheel and keys.
const SCROLL_START = isBrowser ? 'onScroll' : 'onScrollBeginDrag';

function useMoreBelow(props: ScrollViewProps) {
  const [viewHeight, setViewHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [hasScrolled, setScrolled] = useState(false);

  const noteScroll: ScrollViewProps['onScroll'] = event => {
    setScrolled(true);
    props[SCROLL_START]?.(event);
  };
  const watchers: ScrollViewProps = {
    [SCROLL_START]: noteScroll,
    onLayout(event) {
      setViewHeight(Math.round(event.nativeEvent.layout.height));
      props.onLayout?.(event);
    },
    onContentSizeChange(width, height) {
      setContentHeight(Math.round(height));
      props.onContentSizeChange?.(width, height);
    },
  };

  return { watchers, hasMoreBelow: !hasScrolled && viewHeight > 0 && contentHeight > viewHeight };
}

function BottomIndicator(props: { color?: string }) {
  const { common, grey, secondary } = useTheme().colors;
  const { color = common.white } = props;

  return (
    <Overlay testID="more-below">
      <LinearGradient isBottom gradientColors={[`${color}ff`, `${color}00`]} />
      <Arrow
        name="handlerDown24"
        size={24}
        color={color === secondary.main ? common.white : grey.darker}
      />
    </Overlay>
  );
}

const GROWING = { flexGrow: 1 };

export const NO_BOUNCE = { bounces: false, alwaysBounceVertical: false };

const Overscroll = styled.View<{ $color: string }>`
  position: absolute;
  top: -500px;
  right: 0;
  left: 0;
  height: 500px;
  background-color: ${({ $color }) => $color};
`;

const Overlay = styled.View`
  align-items: center;
  pointer-events: none;
`;

const Arrow = styled(Icon)`
  position: absolute;
  bottom: 5px;
`;
