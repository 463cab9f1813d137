import { callVendor } from './callVendor';

/** Sends an unexpected failure to crash reporting. Never throws. */
export function captureException(error: unknown) {
  console.error(error);
  const report = error instanceof Error ? { name: error.name, message: error.message, stack: error.stack } : { message: String(error) };
  callVendor('sentry', 'captureException', report);
}
