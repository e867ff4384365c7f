import type { StyleRef } from '@/styles/theme';

export interface WebPage {
  readonly url: string;
  readonly title: string;
}

export interface WebViewProps {
  readonly source:
    | { readonly uri: string; readonly headers?: Readonly<Record<string, string>> }
    | { readonly html: string };
  readonly onLoadStart?: () => void;
  readonly onLoad?: (page: WebPage) => void;
  /** The page could not be loaded, which the view says itself. A browser never tells. */
  readonly onError?: () => void;
  readonly style?: StyleRef;
}
