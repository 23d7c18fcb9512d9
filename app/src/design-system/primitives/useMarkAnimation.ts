import { Easing } from 'react-native';
import { useTiming } from '#app/design-system/motion';

const easing = Easing.inOut(Easing.cubic);

/** The style by which the mark of a check box or a radio button grows in and fades out. */
export function useMarkAnimation(checked: boolean) {
  const progress = useTiming(checked ? 1 : 0, { durationMs: 100, easing });
  return { opacity: progress, transform: [{ scale: progress }] };
}
