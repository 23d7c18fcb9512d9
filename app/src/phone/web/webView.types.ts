import type { ReactElement, Ref } from 'react';

export type WebViewHandle = { stopLoading(): void; reload(): void };

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  uri: string;
  /** Runs in each page before its content. It posts with `window.ReactNativeWebView.postMessage`. */
  scriptBeforeContent: string;
  /** Runs in each page once it has loaded. */
  scriptAfterLoad?: string;
  /** False refuses the load. On iOS it may be that of a frame within the page. */
  onShouldStartLoadWithRequest?(request: { url: string; isTopFrame?: boolean }): boolean;
  onError?(event: { nativeEvent: { url: string } }): void;
  onMessage?(event: { nativeEvent: { data: string } }): void;
  onAddressChange(url: string): void;
  /** Drawn over the page until it has first loaded, and again after a reload. */
  renderLoading(): ReactElement;
  /** Drawn over a page that could not be loaded. */
  renderError(): ReactElement;
};
