import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { links } from './links';
import type { WebViewProps } from './webView.types';

const WEB_PAGE = /^(https?|about):/i;

/** In an `intent:` address: the page, still encoded, for phones without the app. */
const PAGE_INSTEAD = /;S\.browser_fallback_url=(https?(?::|%3A)[^;]*)/i;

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
    void openApp(request.url);
    return false;
  }

  /** The bank's app, or the mail application. */
  async function openApp(address: string) {
    try {
      await links.open(address);
    } catch {
      const [, page] = PAGE_INSTEAD.exec(address) ?? [];
      const script = `location.href = decodeURIComponent(${JSON.stringify(page)}); true;`;
      if (page) view.current?.injectJavaScript(script);
    }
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
