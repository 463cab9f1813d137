import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  readonly goBack: () => void;
  readonly reload: () => void;
  /** Sends a message to the page. Like `setGlobals` it needs the expected origin, because the customer may have opened another page. */
  readonly post: (text: string, origin: string) => void;
  /** Sets global variables in the page. */
  readonly setGlobals: (globals: Readonly<Record<string, unknown>>, origin: string) => void;
};

export type Page = { readonly url: string; readonly title: string; readonly canGoBack: boolean };

export type WebViewProps = {
  readonly ref?: Ref<WebViewHandle>;
  /** Only addresses that `isPageAddress` allows are shown, also when the page navigates. */
  readonly uri?: string;
  /** An HTML page of the app, instead of an address. It has no origin and can't access the app. */
  readonly html?: string;
  /** Limits where links may lead; any page by default. In a browser it works for the service's own pages only. */
  readonly mayOpen?: (url: string) => boolean;
  /** How the first page is asked for; GET unless said otherwise. */
  readonly method?: 'POST';
  readonly style?: StyleProp<ViewStyle>;
  /** Lets the page use Apple Pay. Then it can't send messages to the app. */
  readonly hasApplePay?: boolean;
  readonly onLoadStart?: (url: string) => void;
  readonly onLoad?: (page: Page) => void;
  readonly onError?: () => void;
  /** Called with a text from one of the service's own pages, and its address. Messages of other pages are ignored. */
  readonly onMessage?: (text: string, url: string) => void;
  /** Called for links that aren't pages: phone numbers, mail addresses, and links into the app. */
  readonly onLink?: (url: string) => void;
};
