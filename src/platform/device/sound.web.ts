/** Plays a sound once, after a short vibration if asked. Browsers allow that only after the first touch. Resolves when it starts or can't be loaded. */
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
