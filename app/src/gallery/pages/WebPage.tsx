import { useRef, useState } from 'react';
import { Box, Text } from '#app/design-system/primitives';
import { BallsLoader, Button } from '#app/DesignSystem';
import { Page, Shelf, Specimen } from '#app/gallery/Specimen';
import { WebView } from '#app/phone/web/webView';
import type { WebViewHandle } from '#app/phone/web/webView.types';

const ADDRESSES = {
  Help: '/sales/site/help',
  'Log-out': '/sales/connect/logout',
  Elsewhere: 'https://zenta.example/help',
};
const POST_TITLE = 'setTimeout(() => ReactNativeWebView.postMessage(document.title), 100)';

/** The phone's web view. Here it blocks every https address, and shows its events. */
export function WebPage() {
  const view = useRef<WebViewHandle>(null);
  const [uri, setUri] = useState(ADDRESSES.Help);
  const [events, setEvents] = useState<string[]>([]);
  const tell = (event: string) => setEvents(earlier => [...earlier, event]);

  const mayLoad = ({ url }: { url: string }) => {
    const isRefused = url.startsWith('https:');
    if (isRefused) tell(`refused ${url}`);
    return !isRefused;
  };

  return (
    <Page>
      <Specimen title="WebView">
        <Shelf>
          {Object.entries(ADDRESSES).map(([label, address]) => (
            <Button key={label} small outlined label={label} onPress={() => setUri(address)} />
          ))}
        </Shelf>
        <Box style={{ height: 320 }}>
          <WebView
            ref={view}
            uri={uri}
            scriptBeforeContent={POST_TITLE}
            onShouldStartLoadWithRequest={mayLoad}
            onAddressChange={url => tell(`at ${url}`)}
            onMessage={({ nativeEvent }) => tell(`message ${nativeEvent.data}`)}
            onError={() => tell('error')}
            renderLoading={() => <BallsLoader />}
            renderError={() => <Button label="Again" onPress={() => view.current?.reload()} />}
          />
        </Box>
        <Text role="log" size="s">
          {events.join('\n')}
        </Text>
      </Specimen>
    </Page>
  );
}
