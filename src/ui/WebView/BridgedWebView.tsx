import { type RefObject, useEffect, useState } from 'react';
import { isServicePage } from '@/platform/addresses';
import { selectUser, selectUserToken } from '@/store/account/auth';
import { useSelector, useStore } from '@/store/hooks';
import { WebView } from '@/ui/commons/webView/WebView';
import type { Page, WebViewHandle, WebViewProps } from '@/ui/commons/webView/webViewProps';
import { selectPageGlobals, selectUserData, selectUserLoyalty } from './pageData';
import { WebViewBridge } from './WebViewBridge';

type Props = Omit<WebViewProps, 'ref' | 'html' | 'uri' | 'onMessage'> & {
  readonly uri: string;
  readonly view: RefObject<WebViewHandle | null>;
  /** Called when the page asks to be closed. */
  readonly onClose: () => void;
};

/** A web page that can exchange messages with the app if it belongs to the service. */
export function BridgedWebView({ view, uri, onLoad, onClose, ...events }: Props) {
  const { getState } = useStore();
  const user = useSelector(selectUser);
  const token = useSelector(selectUserToken);
  const [servicePage, setServicePage] = useState<Page>();
  const [bridge] = useState(() => {
    if (!isServicePage(uri)) return undefined;
    // The coins and the tier stay as they were when the page opened.
    const loyalty = selectUserLoyalty(getState());
    return new WebViewBridge({
      post: (text, origin) => view.current?.post(text, origin),
      getUserData: () => selectUserData(getState(), loyalty),
      close: onClose,
    });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: tells each page about the customer, and about each change.
  useEffect(() => {
    if (bridge && servicePage) bridge.onLoginStatusChanged(servicePage.url);
  }, [bridge, servicePage, user, token]);

  return (
    <WebView
      {...events}
      ref={view}
      uri={uri}
      onMessage={(text, url) => bridge?.onMessageListener(text, url)}
      onLoad={(page) => {
        const isOwn = bridge && isServicePage(page.url);
        if (isOwn) view.current?.setGlobals({ __ZORBIN__: selectPageGlobals(getState()) }, new URL(page.url).origin);
        setServicePage(isOwn ? page : undefined);
        onLoad?.(page);
      }}
    />
  );
}
