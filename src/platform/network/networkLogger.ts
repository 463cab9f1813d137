import { build } from '@/platform/build';
import { getItem } from '@/platform/storage/storedItems';
import { withoutSecrets } from '@/utils/withoutSecrets';

/** A logged request, without tokens, passwords and codes. */
export type LoggedRequest = {
  readonly id: number;
  readonly method: string;
  readonly address: string;
  readonly status: number | 'failed';
  readonly milliseconds: number;
  readonly sent: unknown;
  readonly received: unknown;
};

const MOST = 200;

let requests: readonly LoggedRequest[] = [];
const listeners = new Set<() => void>();

/** The newest request comes first. */
export const getLoggedRequests = () => requests;

export function onLoggedRequest(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Starts recording the app's requests, if a developer has turned that on. */
export async function setupNetworkLogger() {
  if (build.environment !== 'development' || !(await getItem('isEnableNetworkLogger'))) return;
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const start = Date.now();
    try {
      const answer = await send(...request);
      keep(request, start, answer.status, await answer.clone().text());
      return answer;
    } catch (error) {
      keep(request, start, 'failed', String(error));
      throw error;
    }
  };
}

function keep([address, options]: Parameters<typeof fetch>, start: number, status: LoggedRequest['status'], received: string) {
  const entry: LoggedRequest = {
    id: (requests[0]?.id ?? 0) + 1,
    method: options?.method ?? 'GET',
    address: withoutSecrets(String(address)),
    status,
    milliseconds: Date.now() - start,
    sent: withoutSecrets(parse(options?.body)),
    received: withoutSecrets(parse(received)),
  };
  requests = [entry, ...requests].slice(0, MOST);
  for (const listener of listeners) listener();
}

function parse(body: unknown): unknown {
  try {
    return JSON.parse(String(body ?? 'null'));
  } catch {
    return undefined;
  }
}
