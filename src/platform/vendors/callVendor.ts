import type { Vendor } from '@/model/app/analytics';
import { build } from '@/platform/build';
import { withoutSecrets } from '@/utils/withoutSecrets';
import { askVendor } from './askVendor';

type Call = { readonly vendor: Vendor; readonly operation: string; readonly values: readonly unknown[]; readonly at: number };

const MOST_WAITING = 500;
/** The first screen comes before anything that nobody waits for. */
const HEAD_START = 1000;
const PAUSE = 300;
let waiting: readonly Call[] = [];
let isSending = false;
let pause = HEAD_START;

/**
 * Calls an operation of an outside service's own kit. Secrets stay here.
 * Those kits are no part of this build: in development the local service takes the calls, and shows them on the desk.
 */
export function callVendor(vendor: Vendor, operation: string, ...values: unknown[]) {
  if (build.environment !== 'development') return;
  waiting = [...waiting, { vendor, operation, values: withoutSecrets(values), at: Date.now() }].slice(-MOST_WAITING);
  if (!isSending) void send();
}

/** Sends what gathers, a moment's worth at a time; what doesn't get through waits for the next call. */
async function send() {
  isSending = true;
  while (waiting.length > 0) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    pause = PAUSE;
    const calls = waiting;
    waiting = [];
    try {
      await askVendor('calls', calls);
    } catch {
      waiting = [...calls, ...waiting];
      break;
    }
  }
  isSending = false;
}
