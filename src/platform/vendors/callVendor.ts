import type { Vendor } from '@/model/app/analytics';
import { build } from '@/platform/build';
import { afterFirstScreen } from '@/platform/screen/firstScreen';
import { withoutSecrets } from '@/utils/withoutSecrets';
import { askVendor } from './askVendor';

type Call = { readonly vendor: Vendor; readonly operation: string; readonly values: readonly unknown[]; readonly at: number };

const MOST_WAITING = 500;
const PAUSE = 300;
let waiting: readonly Call[] = [];
let isSending = false;

/**
 * Calls an operation of an outside service's kit. Secrets are removed first.
 * The kits aren't part of this build: in development the local service receives the calls and shows them on the desk.
 */
export function callVendor(vendor: Vendor, operation: string, ...values: unknown[]) {
  if (build.environment !== 'development') return;
  waiting = [...waiting, { vendor, operation, values: withoutSecrets(values), at: Date.now() }].slice(-MOST_WAITING);
  if (!isSending) void send();
}

/** Sends the collected calls together; those that fail are sent with the next ones. */
async function send() {
  isSending = true;
  await afterFirstScreen;
  while (waiting.length > 0) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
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
