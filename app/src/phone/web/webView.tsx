import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { links } from './links';
import type { WebViewProps } from './webView.types';

const WEB_PAGE = /^(https?|about):/i;

export function WebView(props: WebViewProps) {
  const { ref, uri, scriptBeforeContent, scriptAfterLoad, onAddressChange, ...others } = props;
  const view = useRef<NativeWebView>(null);
  const [hasCrashed, setHasCrashed] = useState(false);

  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    reload: () => (view.current ? view.current.reload() : setHasCrashed(false)),
  }));

  /** The system may end the page's process, above all while another app is in front. */
  function showCrash() {
    setHasCrashed(true);
    props.onError?.({ nativeEvent: { url: uri } });
  }

  function mayLoad(request: { url: string; isTopFrame?: boolean }) {
    if (WEB_PAGE.test(request.url)) return props.onShouldStartLoadWithRequest?.(request) ?? true;
    // The bank's app, or the mail application.
    links.open(request.url).catch(() => {});
    return false;
  }

  if (hasCrashed) return props.renderError();

  return (
    <NativeWebView
      ref={view}
      source={{ uri }}
      startInLoadingState
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
      injectedJavaScript={scriptAfterLoad}
      onNavigationStateChange={({ url }) => onAddressChange(url)}
      {...others}
      // By default it first asks whether an address for another app can be opened. Phones say no
      // for each scheme that the app has not declared.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      onRenderProcessGone={showCrash}
      onContentProcessDidTerminate={showCrash}
      // Without a listener, iOS runs no script and a page cannot post.
      onMessage={event => props.onMessage?.(event)}
    />
  );
}
