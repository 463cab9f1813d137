import { build } from './build';

let line: EventSource | undefined;

/** Hears what vendors and the service would tell the app by themselves. In development the local service's desk speaks for them. */
export function onVendorEvent<Data>(kind: string, listener: (data: Data) => void) {
  if (build.environment !== 'development') return () => undefined;
  line ??= new EventSource('/desk/events');
  const hear = ({ data }: MessageEvent<string>) => listener(JSON.parse(data));
  line.addEventListener(kind, hear);
  return () => line?.removeEventListener(kind, hear);
}
