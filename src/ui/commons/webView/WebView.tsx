import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { isPageAddress, isServicePage } from '@/platform/addresses';
import { getWebViewAndroidLayerType } from '@/platform/device/webViewLayer';
import type { WebViewProps } from './webViewProps';

const anyPage = () => true;

export function WebView({ ref, uri = '', html, mayOpen = anyPage, method, hasApplePay, style, ...listeners }: WebViewProps) {
  const { onLoadStart, onLoad, onError, onMessage, onLink } = listeners;
  const view = useRef<NativeWebView>(null);
  const hasLoaded = useRef(false);

  /** A page that is redirected to a forbidden address before it has shown anything has failed. */
  function isAllowed(url: string) {
    const isPermitted = !url || url === 'about:blank' || mayOpen(url);
    if (!isPermitted && !hasLoaded.current) onError?.();
    return isPermitted;
  }

  useImperativeHandle(ref, () => {
    const run = (script: string, origin: string) =>
      view.current?.injectJavaScript(`if (location.origin === ${JSON.stringify(origin)}) { ${script} } true`);
    return {
      goBack: () => view.current?.goBack(),
      reload: () => view.current?.reload(),
      post: (text, origin) => run(`dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`, origin),
      setGlobals: (globals, origin) => run(`Object.assign(window, ${JSON.stringify(globals)})`, origin),
    };
  });

  if (html === undefined && !isPageAddress(uri)) return null;
  return (
    <NativeWebView
      ref={view}
      source={html === undefined ? { uri, method } : { html }}
      enableApplePay={hasApplePay}
      style={style}
      androidLayerType={getWebViewAndroidLayerType()}
      allowsInlineMediaPlayback
      setSupportMultipleWindows={false}
      geolocationEnabled={false}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isPage = isPageAddress(url) || url === 'about:blank' || (isTopFrame === false && /^(about|blob|data):/.test(url));
        if (!isPage) onLink?.(url);
        return isPage && (isTopFrame === false || isAllowed(url));
      }}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
      onNavigationStateChange={(page) => {
        // Android doesn't ask before every change of the address.
        if (!isAllowed(page.url)) return view.current?.stopLoading();
        if (page.loading) return;
        hasLoaded.current = true;
        onLoad?.(page);
      }}
      onError={onError}
      onMessage={({ nativeEvent: { data, url } }) => isServicePage(url) && onMessage?.(data, url)}
    />
  );
}
