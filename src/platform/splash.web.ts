/** Takes away the picture that covers the start; `public/index.html` draws it. */
export function hideSplash() {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.pointerEvents = 'none';
  splash.animate([{ opacity: 1 }, { opacity: 0 }], { duration: 200, fill: 'forwards' }).onfinish = () => splash.remove();
}
