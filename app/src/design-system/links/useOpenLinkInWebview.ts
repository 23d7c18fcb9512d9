import { useCallback } from 'react';
import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';

export type WebviewLink = {
  href?: string;
  webviewTitle?: string;
  /** Asks the page to leave out the site's own header. */
  hideZentaHeader?: boolean;
  withGoBackIcon?: boolean;
};

export function useOpenLinkInWebview({
  href = '',
  webviewTitle: title = '',
  hideZentaHeader,
  withGoBackIcon = false,
}: WebviewLink) {
  const { navigate } = useModalNavigation();

  return useCallback(() => {
    const uri = hideZentaHeader ? withInAppFlag(href) : href;
    navigate('WebViewModal', { title, uri, openOtherLinksInBrowser: true, withGoBackIcon });
  }, [navigate, href, title, hideZentaHeader, withGoBackIcon]);
}

// By hand: `URL` refuses an address on the app's own host, and rewrites the other parameters.
function withInAppFlag(href: string) {
  const [, page, query = '', fragment] = /^([^?#]*)(?:\?([^#]*))?([^]*)$/.exec(href) ?? [];
  const others = query.split('&').filter(pair => pair && pair.split('=')[0] !== 'IN_MOBILE_APP');
  return `${page}?${[...others, 'IN_MOBILE_APP=1'].join('&')}${fragment}`;
}
