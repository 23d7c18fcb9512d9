import { fireAndForget } from '#app/phone/fireAndForget';
import { links } from '#app/phone/web/links';
import type { WebViewHandle, WebViewProps } from '#app/phone/web/webView.types';
import { element } from './element';

export type FrameState = 'loading' | 'shown' | 'failed';

const LOOK_EVERY_MS = 4;

/** Only same-origin pages can be watched and stopped in a frame. */
export const isOwnAddress = (url: string) => element('a', { href: url }).origin === location.origin;

export const openElsewhere = (url: string) =>
  fireAndForget(() => links.open(url), 'A page could not be opened');

/** Loads `props().uri` into the frame, and emulates a phone's web view for its pages. */
export function watchFrame(
  frame: HTMLIFrameElement,
  props: () => WebViewProps,
  onState: (state: FrameState) => void,
): WebViewHandle & { close(): void } {
  let address = props().uri;
  let watched = frame.contentDocument;
  let looking: ReturnType<typeof setInterval> | undefined;
  let isStopped = false;
  let isOwnLoad = false;
  let historyEntries = 0;

  function load(url: string) {
    address = url;
    isOwnLoad = true;
    // A page that added a history entry would break the app's own "back".
    frame.contentWindow?.location.replace(url);
    isOwnLoad = false;
    lookForPage();
  }

  // No event reports a frame's new document, and its first script may navigate away at once.
  function lookForPage() {
    clearInterval(looking);
    looking = setInterval(adoptPage, LOOK_EVERY_MS);
  }

  function adoptPage() {
    const { contentDocument, contentWindow: page } = frame;
    if (!page || !contentDocument || contentDocument === watched) return;

    clearInterval(looking);
    watched = contentDocument;
    historyEntries = page.navigation?.currentEntry?.index ?? 0;
    const postMessage = (data: unknown) =>
      props().onMessage?.({ nativeEvent: { data: `${data}` } });
    Object.assign(page, { ReactNativeWebView: { postMessage } });
    page.navigation?.addEventListener('navigate', onNavigate);
    run(props().scriptBeforeContent);
  }

  function run(script = '') {
    fireAndForget(() => frame.contentDocument?.defaultView?.eval(script), 'A page script failed');
  }

  function mayLoad(url: string) {
    if (props().onShouldStartLoadWithRequest?.({ url }) === false) return false;
    isStopped = false;
    props().onAddressChange(url);
    return !isStopped;
  }

  function onNavigate(event: NavigateEvent) {
    const { url, sameDocument } = event.destination;
    if (isOwnLoad || sameDocument || event.downloadRequest !== null) return;
    if (!event.cancelable || event.navigationType === 'reload') return lookForPage();

    const isAllowed = mayLoad(url);
    // Only the page itself can send its form.
    if (isAllowed && event.formData && isOwnAddress(url)) return lookForPage();

    event.preventDefault();
    if (!isAllowed) return;
    if (isOwnAddress(url)) setTimeout(load, 0, url);
    else openElsewhere(url);
  }

  function onLoad() {
    // The browser's own error page has no origin, so it cannot be read.
    if (!frame.contentDocument) {
      clearInterval(looking);
      onState('failed');
      return props().onError?.({ nativeEvent: { url: address } });
    }
    if (frame.contentDocument.URL === 'about:blank') return;

    adoptPage();
    run(props().scriptAfterLoad);
    onState('shown');
  }

  frame.addEventListener('load', onLoad);
  if (mayLoad(address)) load(address);

  return {
    stopLoading: () => void (isStopped = true),
    reload() {
      onState('loading');
      load(address);
    },
    close() {
      clearInterval(looking);
      frame.removeEventListener('load', onLoad);
      // Each form that was sent took an entry, on which the back button would now do nothing.
      if (historyEntries > 0) history.go(-historyEntries);
    },
  };
}
