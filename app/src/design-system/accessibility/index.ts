export { AccessibilityWrapper } from './AccessibilityWrapper';
export * from './focus';
export { formatAccessibleTime, withPause } from './spoken';
export { useIsScreenReaderEnabled } from './useIsScreenReaderEnabled';
