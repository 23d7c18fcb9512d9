/*
 * Declares the parameters of the web view modal and of some general modals, such as errors and
 * legal mentions. The web view's event types list just the fields that a handler may read.
 */
import type { APITypes, AssetsTypes } from '@zenta/core';

export type WebViewModalParams = {
  uri: string;
  title?: string;
  titleKey?: string;
  openOtherLinksInBrowser?: boolean;
  withGoBackIcon?: boolean;
  /** Runs in each page once it has loaded. */
  scriptAfterLoad?: string;
  /** Called once the modal has gone, whoever closed it. */
  onClosed?: () => void;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  /**
   * Returning false keeps the web view from loading the request. `isTopFrame` may be absent, so a
   * handler has to cope with undefined.
   */
  onShouldStartLoadWithRequest?: (request: { url: string; isTopFrame?: boolean }) => boolean;
  onError?: (event: { nativeEvent: { url: string } }) => void;
};

export type ShellModals = {
  WebViewModal: WebViewModalParams;
  ErrorModal: { cause: APITypes.Cause; onClose?: () => void };
  PassengerAndOptionInformationsModal: {
    title: string;
    content?: string;
    headIconNames?: AssetsTypes.IconName[];
  };
  LegalMentionsModal: undefined;
  CancelSaleModal: undefined;
  UpdateWithoutForcingModal: undefined;
};
