// What a phone's screen reader finds in the rendered tree, stop by stop.
import { screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

type Node = ReactTestInstance | string;

const isElement = (node: Node): node is ReactTestInstance => typeof node !== 'string';

const partsOf = ({ children }: ReactTestInstance): Node[] =>
  children.flatMap(child =>
    isElement(child) && typeof child.type !== 'string' ? partsOf(child) : [child],
  );

const isHidden = ({ props }: ReactTestInstance) =>
  !!props['aria-hidden'] ||
  !!props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  StyleSheet.flatten(props.style)?.display === 'none';

const isStop = ({ type, props }: ReactTestInstance): boolean =>
  props.accessible ?? ['Text', 'TextInput', 'RCTSwitch'].includes(String(type));

const isModal = ({ props }: ReactTestInstance) =>
  !!props['aria-modal'] || !!props.accessibilityViewIsModal;

/** The elements at which it stops, in reading order. */
export function stopsIn(element: ReactTestInstance): ReactTestInstance[] {
  if (isHidden(element)) return [];
  if (isStop(element)) return [element];

  const parts = partsOf(element).filter(isElement);
  // Android reads what lies beside a modal view.
  const modals = Platform.OS === 'ios' ? parts.filter(isModal) : [];
  return (modals.length ? modals.slice(-1) : parts).flatMap(stopsIn);
}

export function spokenText(node: Node): string {
  if (!isElement(node)) return node;
  if (isHidden(node)) return '';
  const label = node.props['aria-label'] ?? node.props.accessibilityLabel;
  return label ?? partsOf(node).map(spokenText).filter(Boolean).join(' ');
}

/** The texts of all stops, in reading order. */
export const spoken = () => stopsIn(screen.UNSAFE_root).map(spokenText);
