import { build } from './build';
import { callVendor } from './vendors';

/** Crash reporting, beside `captureException`: who, which version, and how long the start of the app took. */
export function initSentry() {
  const environment = build.environment === 'development' ? 'development' : 'production';
  callVendor('sentry', 'init', { environment, tags: { js_bundle_version: build.version } });
}

type SentryUser = { readonly id: string; readonly username?: string; readonly email?: string };

export const setSentryUser = (user: SentryUser | null) => callVendor('sentry', 'setUser', user);

/** Reports what is no failure of the app, but worth knowing. */
export const captureMessage = (message: string, level: 'warning' | 'info' = 'warning') => callVendor('sentry', 'captureMessage', message, level);

type Span = { readonly description: string; readonly op: string; readonly data?: object; readonly startedAt: number; status?: string };

/** Times something that has named steps; it is reported as a whole when it ends. */
export function createSentryTransaction(name: string, description: string) {
  const startedAt = Date.now();
  const open = new Map<string, Span>();
  const spans: (Span & { readonly endedAt: number })[] = [];

  function finishSpan(step: string) {
    const span = open.get(step);
    if (span) spans.push({ ...span, endedAt: Date.now() });
    open.delete(step);
  }

  return {
    startSpan(step: string, op = 'task', data?: object) {
      if (!open.has(step)) open.set(step, { description: step, op, data, startedAt: Date.now() });
    },
    setSpanStatus(step: string, status: string) {
      const span = open.get(step);
      if (span) span.status = status;
    },
    finishSpan,
    finish() {
      for (const step of open.keys()) finishSpan(step);
      callVendor('sentry', 'finishTransaction', { name, description, startedAt, endedAt: Date.now(), spans });
    },
  };
}
