import { firstScreen } from './firstScreen';

/** The splash picture is part of `public/index.html`, and stays until the app hides it. */
export const keepSplash = () => undefined;

/** Hides the splash as soon as the first screen is drawn. */
export async function hideSplash() {
  await firstScreen;
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.pointerEvents = 'none';
  splash.animate([{ opacity: 1 }, { opacity: 0 }], { duration: 200, fill: 'forwards' }).onfinish = () => splash.remove();
}
