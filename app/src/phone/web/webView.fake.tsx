import { useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { phone, recorded } from '#app/phone/browser/phone';
import { shownPages } from '#app/phone/testing/webPage';
import type { WebViewProps } from './webView.types';

/** Loads nothing by itself: a test simulates the page with `webPage()`. */
export function WebView({ ref, ...props }: WebViewProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  useImperativeHandle(ref, () => ({
    stopLoading: recorded('webView', 'stopLoading'),
    reload() {
      phone.record('webView', 'reload');
      setState('loading');
    },
  }));

  useEffect(() => {
    shownPages.push({
      props,
      post: data => props.onMessage?.({ nativeEvent: { data } }),
      load(url = props.uri, isTopFrame = true) {
        if (props.onShouldStartLoadWithRequest?.({ url, isTopFrame }) === false) return false;
        if (!isTopFrame) return true;
        props.onAddressChange(url);
        setState('shown');
        return true;
      },
      fail() {
        setState('failed');
        props.onError?.({ nativeEvent: { url: props.uri } });
      },
    });
    return () => void shownPages.pop();
  });

  return (
    <View>
      {state === 'loading' ? props.renderLoading() : null}
      {state === 'failed' ? props.renderError() : null}
    </View>
  );
}
