import { onBackPress } from '@/platform/screen/backPress';

/** A browser can't tell whether a wallet's app would open. */
export const canOpenApps = () => false;
export const openWalletApp = async (_link: string) => false;

/** Shows the page with which the local service imitates a wallet above the app, until the customer closes it. */
export function showWalletPage(url: string) {
  const frame = document.createElement('iframe');
  const { origin, hostname } = new URL(url);
  frame.src = url;
  frame.title = hostname;
  frame.setAttribute('sandbox', `allow-scripts allow-forms ${origin === location.origin ? '' : 'allow-same-origin'}`);
  Object.assign(frame.style, { position: 'fixed', inset: 0, zIndex: 1000, width: '100%', height: '100%', border: 0, background: '#fff' });

  const stopBack = onBackPress(() => {
    close();
    return true;
  });
  const hear = ({ source, data }: MessageEvent) => source === frame.contentWindow && data === 'close' && close();
  function close() {
    stopBack();
    window.removeEventListener('message', hear);
    frame.remove();
  }
  window.addEventListener('message', hear);
  document.body.append(frame);
  frame.focus();
}
