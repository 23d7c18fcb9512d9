import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webView.types';

export function WebView(props: WebViewProps) {
  const { ref, uri, scriptBeforeContent, scriptAfterLoad, onAddressChange, ...others } = props;
  const view = useRef<NativeWebView>(null);

  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    reload: () => view.current?.reload(),
  }));

  return (
    <NativeWebView
      ref={view}
      source={{ uri }}
      startInLoadingState
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
      injectedJavaScript={scriptAfterLoad}
      onNavigationStateChange={({ url }) => onAddressChange(url)}
      {...others}
      // Without a listener, iOS runs no script and a page cannot post.
      onMessage={event => props.onMessage?.(event)}
    />
  );
}
