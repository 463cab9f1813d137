/** Hands an unexpected failure to crash reporting. Never fails itself. */
export function captureException(error: unknown) {
  console.error(error);
}
