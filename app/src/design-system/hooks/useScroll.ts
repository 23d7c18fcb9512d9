import { createContext, type RefObject, useCallback, useContext } from 'react';
import type { HostInstance } from 'react-native';

const SPACE_ABOVE = 40;

export type Scroller = {
  scrollTo(y: number): void;
  /** What an element is measured against: the scroll view's content. */
  getScrollViewNode(): HostInstance | null | undefined;
};

const warn = () => void console.warn('scroll hooks used outside of a scrollview context');

export const ScrollViewContext = createContext<Scroller>({
  scrollTo: warn,
  getScrollViewNode: warn,
});

export function useScroll(ref: RefObject<Pick<HostInstance, 'measureLayout'> | null>) {
  const scroller = useContext(ScrollViewContext);

  const scrollToElement = useCallback(
    (done?: () => void) => {
      const content = scroller.getScrollViewNode();
      if (!ref.current || !content) return void done?.();

      ref.current.measureLayout(content, (_left, top) => {
        scroller.scrollTo(top - SPACE_ABOVE);
        done?.();
      });
    },
    [ref, scroller],
  );

  return { scrollToElement, canScroll: scroller.scrollTo !== warn };
}
