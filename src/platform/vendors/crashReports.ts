import { callVendor } from './callVendor';

/** Hands an unexpected failure to crash reporting. Never fails itself. */
export function captureException(error: unknown) {
  console.error(error);
  const report = error instanceof Error ? { name: error.name, message: error.message, stack: error.stack } : { message: String(error) };
  callVendor('sentry', 'captureException', report);
}
