import type { AssetsTypes } from '@zenta/core';

export type WebViewModalParams = {
  uri: string;
  title?: string;
  titleKey?: string;
  openOtherLinksInBrowser?: boolean;
  withGoBackIcon?: boolean;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onError?: (event: unknown) => void;
};

export type ShellModals = {
  WebViewModal: WebViewModalParams;
  ErrorModal: { onClose?: () => void } | undefined;
  PassengerAndOptionInformationsModal: {
    title: string;
    content?: string;
    headIconNames?: AssetsTypes.IconName[];
  };
  LegalMentionsModal: undefined;
  CancelSaleModal: undefined;
  UpdateWithoutForcingModal: undefined;
};
