import type { ComponentType, PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Pose = { opacity: number; translateX: number; translateY: number; scale: number };

/** Two or more poses, evenly spread over the duration. */
export type Motion = { poses: Pose[]; durationMs: number };

/**
 * A view that plays a motion once, and again when it is given another. The system plays all of it,
 * so it neither stutters nor takes longer while the JavaScript thread is busy.
 */
export type Keyframes = ComponentType<
  PropsWithChildren<{ motion: Motion; style?: StyleProp<ViewStyle> }>
>;
