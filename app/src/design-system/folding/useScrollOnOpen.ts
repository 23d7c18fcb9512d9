import { type RefObject, useCallback, useLayoutEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';
import { contentOf } from '#app/design-system/scrolling/contentOf';

const SPACE_ABOVE = 200;

/** Brings a box into view when it opens, and whenever its content changes its height. */
export function useScrollOnOpen(
  scrollRef: RefObject<ScrollView | null> | undefined,
  isOpen: boolean,
  contentHeight: number,
) {
  const frameRef = useRef<View>(null);

  const scroll = useCallback(() => {
    const scrollView = scrollRef?.current;
    const content = contentOf(scrollView);
    if (!isOpen || !content) return;

    frameRef.current?.measureLayout(content, (_left, top) =>
      scrollView?.scrollTo({ y: top - SPACE_ABOVE }),
    );
  }, [scrollRef, isOpen]);

  useLayoutEffect(scroll, [scroll, contentHeight]);

  // At the foot of a page there is nowhere to scroll to before the box has grown.
  const onFoldLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height >= contentHeight) scroll();
  };

  return { frameRef, onFoldLayout };
}
