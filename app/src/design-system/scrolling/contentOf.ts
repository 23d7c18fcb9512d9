import type { HostInstance, ScrollView } from 'react-native';

/**
 * The content view of a scroll view. Phones and browsers both provide it, but the types omit it.
 */
export const contentOf = (scrollView: ScrollView | null | undefined) =>
  (scrollView as { getInnerViewRef?(): HostInstance | null } | null)?.getInnerViewRef?.();
