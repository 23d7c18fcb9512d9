import type { HostInstance, ScrollView } from 'react-native';

/** The view that a scroll view moves. Phones and browser both give it; only the types are silent. */
export const contentOf = (scrollView: ScrollView | null | undefined) =>
  (scrollView as { getInnerViewRef?(): HostInstance | null } | null)?.getInnerViewRef?.();
