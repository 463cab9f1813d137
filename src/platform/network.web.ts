/** Calls back with the state of the connection now, and at each change of it. */
export function watchNetwork(listener: (isConnected: boolean) => void) {
  const tell = () => listener(navigator.onLine);
  tell();
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
