import { build } from '@/platform/build';

type Listener = (data: never) => void;

const listeners = new Map<string, Set<Listener>>();
let isConnected = false;

/** Listens to events that outside services and our own send. In development they come from the desk of the local service. */
export function onVendorEvent<Data>(kind: string, listener: (data: Data) => void) {
  const others = listeners.get(kind) ?? new Set();
  listeners.set(kind, others.add(listener));
  if (build.environment === 'development' && !isConnected) connect();
  return () => void others.delete(listener);
}

/** React Native has no EventSource: this reads the same stream, and connects again when it ends. */
function connect() {
  isConnected = true;
  const request = new XMLHttpRequest();
  let read = 0;
  request.onprogress = () => {
    const end = request.responseText.lastIndexOf('\n\n');
    const messages = request.responseText.slice(read, Math.max(read, end)).split('\n\n');
    read = Math.max(read, end);
    for (const message of messages) tell(message.trim());
  };
  request.onloadend = () => void setTimeout(connect, 3000);
  request.open('GET', `${build.apiUrl}/desk/events`);
  request.send();
}

function tell(message: string) {
  const [, kind, data] = /^event: (.*)\ndata: (.*)$/.exec(message) ?? [];
  for (const listener of listeners.get(kind ?? '') ?? []) listener(JSON.parse(data ?? 'null') as never);
}
