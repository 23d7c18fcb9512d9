import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Utils } from '@zenta/core';
import {
  type FrameState,
  isOwnAddress,
  openElsewhere,
  watchFrame,
} from '#app/phone/browser/watchedFrame';
import type { WebViewHandle, WebViewProps } from './webView.types';

const TEXTS = {
  fr: {
    page: 'Page web',
    elsewhere: 'Cette page s’ouvre dans sa propre fenêtre.',
    open: 'Ouvrir la page',
  },
  en: {
    page: 'Web page',
    elsewhere: 'This page opens in a window of its own.',
    open: 'Open the page',
  },
};
const texts = () => TEXTS[Utils.lang.languageOf(document.documentElement.lang)];

export function WebView(props: WebViewProps) {
  const { uri } = props;
  return isOwnAddress(uri) ? <Frame key={uri} {...props} /> : <Elsewhere uri={uri} />;
}

function Frame({ ref, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<WebViewHandle>(null);
  const [state, setState] = useState<FrameState>('loading');
  const latestProps = useEffectEvent(() => props);

  useImperativeHandle(ref, () => ({
    stopLoading: () => page.current?.stopLoading(),
    reload: () => page.current?.reload(),
  }));

  useEffect(() => {
    if (!frame.current) return;
    const watched = watchFrame(frame.current, () => latestProps(), setState);
    page.current = watched;
    return watched.close;
  }, []);

  const visibility = state === 'shown' ? 'visible' : 'hidden';
  return (
    <View style={styles.page}>
      <iframe ref={frame} title={texts().page} style={{ flex: 1, border: 0, visibility }} />
      {state === 'loading' ? props.renderLoading() : null}
      {state === 'failed' ? props.renderError() : null}
    </View>
  );
}

/** The link is a fallback for browsers that block pop-ups. */
function Elsewhere({ uri }: { uri: string }) {
  useEffect(() => openElsewhere(uri), [uri]);

  return (
    <View style={styles.note}>
      <Text style={styles.text}>{texts().elsewhere}</Text>
      <button type="button" style={LINK} onClick={() => openElsewhere(uri)}>
        <Text style={[styles.text, styles.link]}>{texts().open}</Text>
      </button>
    </View>
  );
}

const LINK = { padding: 12, border: 0, background: 'none', cursor: 'pointer' };

const styles = StyleSheet.create({
  page: { flex: 1 },
  note: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { fontFamily: 'ZentaRounded-Book', textAlign: 'center', color: '#333333' },
  link: { color: '#1C72AC', textDecorationLine: 'underline' },
});
