import { build } from '@/platform/build';

let line: EventSource | undefined;

/** Listens to events that outside services and our own send. In development they come from the desk of the local service. */
export function onVendorEvent<Data>(kind: string, listener: (data: Data) => void) {
  if (build.environment !== 'development') return () => undefined;
  line ??= new EventSource('/desk/events');
  const hear = ({ data }: MessageEvent<string>) => listener(JSON.parse(data));
  line.addEventListener(kind, hear);
  return () => line?.removeEventListener(kind, hear);
}
