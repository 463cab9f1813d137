import { build } from '@/platform/build';
import { callVendor } from './callVendor';

/** Starts crash reporting, with the version of the app. */
export function initSentry() {
  const environment = build.environment === 'development' ? 'development' : 'production';
  callVendor('sentry', 'init', { environment, tags: { js_bundle_version: build.version } });
}

type SentryUser = { readonly id: string; readonly username?: string; readonly email?: string };

export const setSentryUser = (user: SentryUser | null) => callVendor('sentry', 'setUser', user);

/** Reports something that isn't a failure but worth knowing. */
export const captureMessage = (message: string, level: 'warning' | 'info' = 'warning') => callVendor('sentry', 'captureMessage', message, level);

type Span = { readonly description: string; readonly op: 'task'; readonly startedAt: number; readonly status?: string };

/** Measures a task with named steps; it is reported as a whole when it ends. */
export function createSentryTransaction(name: string, description: string) {
  const startedAt = Date.now();
  const spans = new Map<string, Span>();
  return {
    startSpan(step: string) {
      if (!spans.has(step)) spans.set(step, { description: step, op: 'task', startedAt: Date.now() });
    },
    setSpanStatus(step: string, status: string) {
      const span = spans.get(step);
      if (span) spans.set(step, { ...span, status });
    },
    finish() {
      const endedAt = Date.now();
      const ended = [...spans.values()].map((span) => ({ ...span, endedAt }));
      callVendor('sentry', 'finishTransaction', { name, description, startedAt, endedAt, spans: ended });
    },
  };
}
