import { AccessibilityInfo } from 'react-native';
import type { ReducedMotion } from './reducedMotion.types';

export const reducedMotion: ReducedMotion = {
  isEnabled: () => AccessibilityInfo.isReduceMotionEnabled().catch(() => false),
};
