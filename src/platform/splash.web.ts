import { firstScreen } from './firstScreen';

/** The picture that covers the start stands in `public/index.html` until the app takes it away. */
export const keepSplash = () => undefined;

/** It goes when something stands behind it. */
export async function hideSplash() {
  await firstScreen;
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.pointerEvents = 'none';
  splash.animate([{ opacity: 1 }, { opacity: 0 }], { duration: 200, fill: 'forwards' }).onfinish = () => splash.remove();
}
