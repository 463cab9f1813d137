import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  readonly goBack: () => void;
  readonly reload: () => void;
  /** Gives the page a message. Like the next one it reaches only a page of this origin: a person may have gone on meanwhile. */
  readonly post: (text: string, origin: string) => void;
  /** Sets global variables in the page. */
  readonly setGlobals: (globals: Readonly<Record<string, unknown>>, origin: string) => void;
};

export type Page = { readonly url: string; readonly title: string; readonly canGoBack: boolean };

export type WebViewProps = {
  readonly ref?: Ref<WebViewHandle>;
  /** Only what `isPageAddress` allows is shown, here and at every later step. */
  readonly uri?: string;
  /** A page that the app has written, in place of an address. It belongs to no site, and can't reach the app. */
  readonly html?: string;
  /** Which addresses it may go on to; any page unless said otherwise. A browser knows only those of the service's own pages. */
  readonly mayOpen?: (url: string) => boolean;
  /** How the first page is asked for; GET unless said otherwise. */
  readonly method?: 'POST';
  readonly style?: StyleProp<ViewStyle>;
  /** The page may ask for Apple Pay. It can't speak to the app then. */
  readonly hasApplePay?: boolean;
  readonly onLoadStart?: (url: string) => void;
  readonly onLoad?: (page: Page) => void;
  readonly onError?: () => void;
  /** A text from one of the service's own pages, and where that page is. Others aren't heard. */
  readonly onMessage?: (text: string, url: string) => void;
  /** Someone has followed a link that is no page: a phone number, a mail address, a link into the app. */
  readonly onLink?: (url: string) => void;
};
