import { build } from './build';
import { afterFirstScreen } from './firstScreen';

let line: EventSource | undefined;

/** Hears what vendors and the service would tell the app by themselves. In development the local service's desk speaks for them. */
export function onOutside<Data>(kind: string, listener: (data: Data) => void) {
  if (build.environment !== 'development') return () => undefined;
  const end = new AbortController();
  const hear = ({ data }: MessageEvent<string>) => listener(JSON.parse(data));
  void afterFirstScreen.then(() => {
    line ??= new EventSource('/desk/events');
    line.addEventListener(kind, hear, { signal: end.signal });
  });
  return () => end.abort();
}
