import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { NetworkProblem, Panel } from '#app/components/failures/NetworkProblem';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { openOutside } from '#app/design-system/links/openOutside';
import styled, { activeTheme } from '#app/design-system/styling';
import { BallsLoader, Modal } from '#app/DesignSystem';
import { useAndroidBackHandler } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { consent } from '#app/phone/analytics/consent';
import { WebView as Page } from '#app/phone/web/webView';
import type { WebViewHandle } from '#app/phone/web/webView.types';
import type { ModalProps } from '#app/routes';

const TITLE_REPORTER = `setTimeout(function () {
  var report = function () {
    window.ReactNativeWebView.postMessage(JSON.stringify({ title: document.title }));
  };
  var watch = function () {
    report();
    var title = document.querySelector('title');
    if (title) new MutationObserver(report).observe(title, { childList: true, characterData: true, subtree: true });
  };
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', watch);
  else watch();
}, 100); true;`;

export function WebView({ navigation, route: { params } }: ModalProps<'WebViewModal'>) {
  const {
    title,
    titleKey: _,
    openOtherLinksInBrowser,
    withGoBackIcon = false,
    onMessage,
    onClosed,
    ...pageSettings
  } = params;
  const { t } = useIntl();
  const page = useRef<WebViewHandle>(null);
  const hasLeft = useRef(false);
  const [pageTitle, setPageTitle] = useState('');
  const consentScript = useOneTrustConsentJS();

  const reportClosing = useEffectEvent(() => onClosed?.());
  useEffect(() => () => reportClosing(), []);

  // The layout swallows the back key where it has no cross, but the arrow is a way out as well.
  useAndroidBackHandler(
    useCallback(() => {
      const closes = withGoBackIcon && navigation.isFocused();
      if (closes) navigation.goBack();
      return closes;
    }, [navigation, withGoBackIcon]),
  );

  const followAddress = (address: string) => {
    if (!openOtherLinksInBrowser || hasLeft.current || address === params.uri) return;
    hasLeft.current = true;
    page.current?.stopLoading();
    openOutside(address);
    navigation.pop();
  };

  const takeMessage = (event: { nativeEvent: { data: string } }) => {
    const reported = titleOf(event.nativeEvent.data);
    if (reported) setPageTitle(reported);
    onMessage?.(event);
  };

  return (
    <Modal
      fullScreen
      title={capitalizeFirstLetter(title || pageTitle)}
      name={t('common.accessibility.webPage')}
      noClose={withGoBackIcon}
      withGoBackIcon={withGoBackIcon}
    >
      <Sheet>
        {consentScript === undefined ? null : (
          <Page
            ref={page}
            scriptBeforeContent={[consentScript, TITLE_REPORTER].filter(Boolean).join(';\n')}
            renderLoading={() => (
              <Panel padding="s">
                <BallsLoader />
              </Panel>
            )}
            renderError={() => (
              <NetworkProblem cause="connection" onRefresh={() => page.current?.reload()} />
            )}
            onMessage={takeMessage}
            onAddressChange={followAddress}
            {...pageSettings}
          />
        )}
      </Sheet>
    </Modal>
  );
}

/** The script that hands the traveller's consent to a page; unset until it is known. */
function useOneTrustConsentJS() {
  const [script, setScript] = useState<string>();

  useEffect(() => {
    consent.webViewScript().then(
      known => setScript(known || ''),
      () => {
        console.warn('OneTrust JS for webview failed');
        setScript('');
      },
    );
  }, []);

  return script;
}

function titleOf(message: string) {
  try {
    const title: unknown = JSON.parse(message)?.title;
    return typeof title === 'string' ? title : undefined;
  } catch {
    // Do not log the parser's error: it quotes the message, which may hold a secret.
    console.error('A web page sent a message that is not JSON');
  }
}

const Sheet = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.common.white};
`;
