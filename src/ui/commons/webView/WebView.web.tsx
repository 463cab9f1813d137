import { useEffect, useEffectEvent, useId, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { isPageAddress, isServicePage } from '@/platform/addresses';
import type { WebViewProps } from './webViewProps';

/** What a page of the service says of itself: from here nobody can see it. */
type Report = { readonly page?: { readonly url: string; readonly title: string }; readonly link?: string };

const SILENCE = 1000;
/** A page that has gone on by itself and says nothing: nobody can see where it is. */
const ELSEWHERE = { url: 'about:blank', title: '' };

/**
 * A web page inside the app, in a frame that can't reach out of it.
 * Pages of the service say where they are and leave it to the app to follow links; others go their way unseen.
 */
export function WebView({ ref, uri: address = '', html, mayOpen, method, style, onLoadStart, onLoad, onError, onMessage, onLink }: WebViewProps) {
  // Such an address has an origin of its own, whatever the frame allows.
  const uri = html === undefined ? address : `data:text/html;charset=utf-8,${encodeURIComponent(html)}`;
  const frame = useRef<HTMLIFrameElement>(null);
  const addresses = useRef([uri]);
  /** Steps that the frame has taken by itself. Only these are in the browser's history. */
  const ownSteps = useRef({ count: 0, historyLength: 0 });
  const isExpected = useRef(true);
  /** A frame that is still to ask for its page by POST begins with an empty one. */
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
      // A page may go on by itself, or lead elsewhere.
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
      // The browser's own back button leaves the history as long as it was.
      const { count, historyLength } = ownSteps.current;
      ownSteps.current.count = Math.max(0, count + (history.length > historyLength ? 1 : -1));
    }
    isExpected.current = false;
    ownSteps.current.historyLength = history.length;
    if (!isServicePage(addresses.current.at(-1) ?? uri)) return tellLoaded();
    // The page before can end its loading while the next one is on its way: it answers, a failed one doesn't.
    frame.current?.contentWindow?.postMessage({ isAnybodyThere: true }, '*');
    silence.current = setTimeout(() => {
      if (wasExpected) return !page.current && onError?.();
      page.current = ELSEWHERE;
      tellLoaded();
    }, SILENCE);
  }

  if (html === undefined && !isPageAddress(uri)) return null;
  // With its own origin a frame of this very origin could reach the app.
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

/** Only a form can ask so for what a frame shows. */
function post(action: string, target: string) {
  const form = document.createElement('form');
  Object.assign(form, { method: 'post', action, target });
  document.body.append(form);
  form.submit();
  form.remove();
}
