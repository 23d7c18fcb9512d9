import type { WebViewProps } from '#app/phone/web/webView.types';

type WebPage = {
  props: WebViewProps;
  /** Whether the load, of the page or of a frame in it, was allowed. */
  load(url?: string, isTopFrame?: boolean): boolean;
  post(data: string): void;
  fail(): void;
};

export const shownPages: WebPage[] = [];

/** The page of the web view that is shown. Call its members inside `act`. */
export function webPage() {
  const page = shownPages.at(-1);
  if (!page) throw new Error('No web view is shown');
  return page;
}
