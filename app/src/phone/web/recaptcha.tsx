import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { RecaptchaProps } from './recaptcha.types';

const pageOf = (siteKey: string, action: string) => `<!doctype html>
<script>
  function report(token) { window.ReactNativeWebView.postMessage(token || ''); }
  function fail() { report(''); }
  function check() {
    grecaptcha.ready(function () {
      try {
        grecaptcha.execute(${JSON.stringify(siteKey)}, { action: ${JSON.stringify(action)} }).then(report, fail);
      } catch (error) { fail(); }
    });
  }
</script>
<script src="https://www.google.com/recaptcha/api.js?render=${encodeURIComponent(siteKey)}" onload="check()" onerror="fail()"></script>`;

/**
 * Each request loads the page again, so that one made without a network does not spoil the next.
 */
export function RecaptchaCheck({ ref, siteKey, domain, action, onToken }: RecaptchaProps) {
  const [requestCount, setRequestCount] = useState(0);
  useImperativeHandle(ref, () => ({ requestToken: () => setRequestCount(count => count + 1) }));
  if (requestCount === 0) return null;

  return (
    <View aria-hidden style={styles.hidden}>
      <WebView
        key={requestCount}
        originWhitelist={['*']}
        source={{ html: pageOf(siteKey, action), baseUrl: domain }}
        onMessage={({ nativeEvent }) => onToken(nativeEvent.data)}
        onError={() => onToken('')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
