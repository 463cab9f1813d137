import { useEffect, useEffectEvent, useId, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { isPageAddress, isServicePage } from '@/platform/addresses';
import type { WebViewProps } from './webViewProps';

/** What a page of the service reports about itself, because the app can't look into its frame. */
type Report = { readonly page?: { readonly url: string; readonly title: string }; readonly link?: string };

const SILENCE = 1000;
/** Used for a page that has left by itself and doesn't answer: its address is unknown. */
const ELSEWHERE = { url: 'about:blank', title: '' };

/**
 * A web page inside the app, in a frame that can't access the app.
 * Pages of the service report their address and let the app follow links; other pages navigate unobserved.
 */
export function WebView({ ref, uri: address = '', html, mayOpen, method, style, onLoadStart, onLoad, onError, onMessage, onLink }: WebViewProps) {
  // Such an address has an origin of its own, whatever the frame allows.
  const uri = html === undefined ? address : `data:text/html;charset=utf-8,${encodeURIComponent(html)}`;
  const frame = useRef<HTMLIFrameElement>(null);
  const addresses = useRef([uri]);
  /** The steps that the frame has taken by itself, which are part of the browser's history. */
  const ownSteps = useRef({ count: 0, historyLength: 0 });
  const isExpected = useRef(true);
  /** A page that is requested by POST begins with an empty frame. */
  const hasAsked = useRef(method !== 'POST');
  const frameName = useId();
  const page = useRef<Report['page']>(undefined);
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);

  function open(url: string) {
    clearTimeout(silence.current);
    isExpected.current = true;
    page.current = undefined;
    onLoadStart?.(url);
    frame.current?.contentWindow?.location.replace(url);
  }

  function tellLoaded() {
    const { url, title } = page.current ?? { url: addresses.current.at(-1) ?? uri, title: '' };
    onLoad?.({ url, title, canGoBack: addresses.current.length + ownSteps.current.count > 1 });
  }

  useImperativeHandle(ref, () => ({
    goBack() {
      if (ownSteps.current.count > 0) return history.back();
      addresses.current.pop();
      open(addresses.current.at(-1) ?? uri);
    },
    reload: () => open(addresses.current.at(-1) ?? uri),
    post: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin),
    setGlobals: (globals, origin) => frame.current?.contentWindow?.postMessage({ globals }, origin),
  }));

  const hear = useEffectEvent(({ source, origin, data }: MessageEvent<string | Report>) => {
    if (source !== frame.current?.contentWindow || !isServicePage(origin)) return;
    clearTimeout(silence.current);
    if (typeof data === 'string') return onMessage?.(data, page.current?.url ?? origin);
    if (data.page) {
      // The page may have navigated by itself.
      if (data.page.url !== addresses.current.at(-1)) onLoadStart?.(data.page.url);
      page.current = data.page;
      tellLoaded();
    }
    if (data.link && isPageAddress(data.link)) {
      if (mayOpen?.(data.link) === false) return;
      addresses.current.push(data.link);
      open(data.link);
    } else if (data.link) {
      onLink?.(data.link);
    }
  });
  const begin = useEffectEvent(() => {
    onLoadStart?.(uri);
    if (method !== 'POST') return;
    hasAsked.current = true;
    post(uri, frameName);
  });
  useEffect(() => {
    begin();
    window.addEventListener('message', hear);
    return () => {
      clearTimeout(silence.current);
      window.removeEventListener('message', hear);
    };
  }, []);

  function finishLoad() {
    if (!hasAsked.current) return;
    const wasExpected = isExpected.current;
    if (!wasExpected) {
      // A step back with the browser's own button doesn't make the history longer.
      const { count, historyLength } = ownSteps.current;
      ownSteps.current.count = Math.max(0, count + (history.length > historyLength ? 1 : -1));
    }
    isExpected.current = false;
    ownSteps.current.historyLength = history.length;
    if (!isServicePage(addresses.current.at(-1) ?? uri)) return tellLoaded();
    // The last page may finish loading while the next one is on its way. A loaded page answers this message, a failed one doesn't.
    frame.current?.contentWindow?.postMessage({ isPing: true }, '*');
    silence.current = setTimeout(() => {
      if (wasExpected) return !page.current && onError?.();
      page.current = ELSEWHERE;
      tellLoaded();
    }, SILENCE);
  }

  if (html === undefined && !isPageAddress(uri)) return null;
  // A frame with the app's own origin could access the app.
  const isForeign = new URL(uri).origin !== location.origin;
  return (
    <View style={style}>
      <iframe
        ref={frame}
        name={frameName}
        src={method === 'POST' ? undefined : uri}
        title={address}
        sandbox={`allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-scripts ${isForeign ? 'allow-same-origin' : ''}`}
        style={{ width: '100%', height: '100%', border: 0 }}
        onLoad={finishLoad}
      />
    </View>
  );
}

/** Only a form can request a frame's page by POST. */
function post(action: string, target: string) {
  const form = document.createElement('form');
  Object.assign(form, { method: 'post', action, target });
  document.body.append(form);
  form.submit();
  form.remove();
}
