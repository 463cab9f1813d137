/** Keeps back the service's next answer from an address that ends like this. It comes when the returned function is called, and may be outdated by then. */
export function holdAnswer(end: string) {
  const { fetch } = globalThis;
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  let isHeld = false;
  globalThis.fetch = async (...request) => {
    const isMeant = !isHeld && new URL(String(request[0])).pathname.endsWith(end);
    isHeld ||= isMeant;
    const answer = await fetch(...request);
    if (isMeant) await released;
    return answer;
  };
  return release;
}
