import { type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView } from 'react-native';
import { outOfReach } from '#app/design-system/accessibility/keyboard';
import { LinearGradient } from '#app/design-system/primitives';
import { NO_BOUNCE } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';
import { isDecisive } from './sheetGeometry';
import { useDrag } from './useDrag';
import type { SheetMotion } from './useSheetMotion';

type Props = { motion: SheetMotion; footer?: ReactNode; children: ReactNode };

const DRAG_SLOP = 10;
const END_MARGIN = 20;
const SNAP_BACK_MS = 100;

/** The content scrolls. Pulled down from its top, it takes the sheet along. */
export function SheetBody({ motion: { isOpened, open, close, follow }, footer, children }: Props) {
  const isAtTop = useRef(true);
  const [isAtEnd, setAtEnd] = useState(false);
  const [isPulled, setPulled] = useState(false);
  const letGo = () => setPulled(false);

  const drag = useDrag({
    claims({ dy }) {
      const pullsDown = isOpened && isAtTop.current && dy > 0;
      // A phone's scroll view would take over the gesture before the sheet can.
      setPulled(pullsDown && !isBrowser);
      return pullsDown && dy > DRAG_SLOP;
    },
    onMove: ({ dy }) => follow(dy),
    onRelease: gesture => (isDecisive(gesture, 'down') ? close() : open()),
    onInterrupt: () => open(SNAP_BACK_MS),
  });

  const notePosition = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => {
    isAtTop.current = contentOffset.y <= 0;
    setAtEnd(layoutMeasurement.height + contentOffset.y >= contentSize.height - END_MARGIN);
  };

  return (
    <>
      <Content {...drag} {...outOfReach(!isOpened)} onTouchEnd={letGo} onTouchCancel={letGo}>
        <ScrollView
          {...NO_BOUNCE}
          {...BROWSER_SCROLLING}
          scrollEnabled={!isPulled}
          scrollEventThrottle={1}
          onScroll={({ nativeEvent }) => notePosition(nativeEvent)}
        >
          {children}
        </ScrollView>
      </Content>
      {footer && isOpened ? (
        <>
          {isAtEnd ? null : <LinearGradient isBottom height={32} />}
          <Footer>{footer}</Footer>
        </>
      ) : null}
    </>
  );
}

// The arrow keys scroll it, and a pull at its top does not reload the page.
const BROWSER_SCROLLING: object = isBrowser
  ? { tabIndex: 0, style: { overscrollBehavior: 'none' } }
  : {};

const Content = styled.View`
  flex: 1;
`;

const Footer = styled.View`
  background-color: ${activeTheme.colors.common.white};
`;
