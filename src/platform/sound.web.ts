/** Plays a sound once, with a short vibration first if asked. A browser allows it once the page has been touched. */
export async function playSound(address: string, { vibrates = false } = {}) {
  const sound = new Audio(address);
  sound.oncanplay = () => {
    sound.oncanplay = null;
    if (vibrates) navigator.vibrate?.(1);
    sound.play().catch(() => undefined);
  };
}
