import { View } from 'react-native';
import { recorded } from '#app/phone/browser/phone';
import type { ReadingOrder } from './readingOrder.types';

const nodes = new WeakMap<object, number>();
let lastNode = 0;

/** In a browser the DOM order is the reading order. */
export const readingOrder: ReadingOrder = {
  Wrapper: View,

  nodeOf(element) {
    const node = nodes.get(element) ?? ++lastNode;
    nodes.set(element, node);
    return node;
  },

  setAccessibilityFields: recorded('readingOrder', 'setAccessibilityFields'),
  setAccessibilityTraversalAfter: recorded('readingOrder', 'setAccessibilityTraversalAfter'),
  setAccessibilityTraversalBefore: recorded('readingOrder', 'setAccessibilityTraversalBefore'),
};
