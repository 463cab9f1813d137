/** Plays a sound once, with a short vibration first if asked. A browser allows it once the page has been touched. Over when the sound begins, or can't be loaded. */
export async function playSound(address: string, { vibrates = false } = {}) {
  const sound = new Audio(address);
  await new Promise<void>((resolve) => {
    sound.onerror = () => resolve();
    sound.oncanplay = () => {
      sound.oncanplay = null;
      if (vibrates) navigator.vibrate?.(1);
      sound.play().catch(() => undefined);
      resolve();
    };
  });
}
