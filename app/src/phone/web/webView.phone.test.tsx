import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';
import { WebView } from './webView';

const BANK = 'https://bank.example';
const nothing = () => <></>;

it('loads the page that a link to another app names for phones without that app', async () => {
  const showPage = jest.spyOn(Commands, 'injectJavaScript').mockReturnValue();
  jest.mocked(Linking.openURL).mockRejectedValue(new Error('No app opens it'));
  render(
    <WebView
      uri={BANK}
      scriptBeforeContent=""
      onAddressChange={nothing}
      renderLoading={nothing}
      renderError={nothing}
    />,
  );

  const page = screen.UNSAFE_root.find(({ type }) => String(type) === 'RNCWebView');
  const url = `intent://pay#Intent;scheme=bank;S.browser_fallback_url=${BANK}/code?step=2;end`;
  await act(async () => page.props.onShouldStartLoadWithRequest({ nativeEvent: { url } }));

  expect(showPage.mock.calls).toEqual([
    [expect.anything(), expect.stringContaining(`"${BANK}/code?step=2"`)],
  ]);
});
