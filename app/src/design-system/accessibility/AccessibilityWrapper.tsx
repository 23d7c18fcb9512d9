import { useEffect, useRef } from 'react';
import type { View, ViewProps } from 'react-native';
import { readingOrder } from '#app/phone/accessibility/readingOrder';
import { isANDROID, isIOS } from '#app/phone/platform';
import type { AccessibleRef } from './focus';
import { useIsScreenReaderEnabled } from './useIsScreenReaderEnabled';

type Refs = (AccessibleRef<object> | undefined)[];

/** Makes a screen reader read some of its children in the order of `orderedRefs`. */
export function AccessibilityWrapper({
  orderedRefs,
  ...props
}: ViewProps & { orderedRefs?: Refs }) {
  const wrapperRef = useRef<View>(null);
  const isChainWanted = useIsScreenReaderEnabled(isANDROID);

  useEffect(() => {
    if (!orderedRefs) return;
    if (isIOS) orderInside(wrapperRef, nodesOf(orderedRefs));
    if (isChainWanted) chain(nodesOf(orderedRefs));
  }, [orderedRefs, isChainWanted]);

  return <readingOrder.Wrapper {...props} ref={wrapperRef} />;
}

const nodesOf = (refs: Refs) =>
  refs.flatMap(ref => (ref?.current && readingOrder.nodeOf(ref.current)) ?? []);

function orderInside(wrapperRef: AccessibleRef, nodes: number[]) {
  const [wrapper] = nodesOf([wrapperRef]);
  if (wrapper && nodes.length > 0) readingOrder.setAccessibilityFields(wrapper, nodes);
}

function chain(nodes: number[]) {
  nodes.forEach((node, index) => {
    const [previous, next] = [nodes[index - 1], nodes[index + 1]];
    if (previous) readingOrder.setAccessibilityTraversalAfter(node, previous);
    if (next) readingOrder.setAccessibilityTraversalBefore(node, next);
  });
}
