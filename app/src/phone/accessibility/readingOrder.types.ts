import type { ComponentType, RefAttributes } from 'react';
import type { View, ViewProps } from 'react-native';

export type ReadingOrder = {
  /** The view whose children `setAccessibilityFields` puts in order. */
  Wrapper: ComponentType<ViewProps & RefAttributes<View>>;
  /** The native node of a ref's value. */
  nodeOf(element: object): number | null;
  /** iOS. */
  setAccessibilityFields(wrapperNode: number, elementNodes: number[]): void;
  /** Android. */
  setAccessibilityTraversalAfter(node: number, previousNode: number): void;
  /** Android. */
  setAccessibilityTraversalBefore(node: number, nextNode: number): void;
};
