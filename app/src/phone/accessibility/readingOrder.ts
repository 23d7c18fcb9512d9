import { requireNativeView, requireOptionalNativeModule } from 'expo';
import { View } from 'react-native';
import { isIOS } from '#app/phone/platform';
import { nativeNodeOf } from './nativeNode';
import type { ReadingOrder } from './readingOrder.types';

// In a build without this module, a screen reader follows the order of the views.
const manager = requireOptionalNativeModule<Omit<ReadingOrder, 'Wrapper' | 'nodeOf'>>(
  'RNAccessibilityWrapperManager',
);

export const readingOrder: ReadingOrder = {
  Wrapper:
    manager && isIOS
      ? requireNativeView('RNAccessibilityWrapperManager', 'RNAccessibilityWrapper')
      : View,
  nodeOf: nativeNodeOf,
  setAccessibilityFields: (...nodes) => manager?.setAccessibilityFields(...nodes),
  setAccessibilityTraversalAfter: (...nodes) => manager?.setAccessibilityTraversalAfter(...nodes),
  setAccessibilityTraversalBefore: (...nodes) => manager?.setAccessibilityTraversalBefore(...nodes),
};
