import { useTiming } from '#app/design-system/motion';

/** Runs from 0, folded, to 1, unfolded. It may drive a height. */
export const useAnimation = ({ animate }: { animate: boolean }) =>
  useTiming(animate ? 1 : 0, { from: 0, durationMs: 200, movesLayout: true });
