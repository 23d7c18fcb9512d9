import { useIsScreenReaderEnabled } from '#app/design-system/accessibility/useIsScreenReaderEnabled';
import { Box, type BoxProps } from './Box';

/** A box that is read as one element, and only while a screen reader runs. */
export function AccessibleView({ accessible, ...props }: BoxProps) {
  const isRead = useIsScreenReaderEnabled(!!accessible);
  return <Box {...props} accessible={accessible ? isRead : undefined} />;
}
