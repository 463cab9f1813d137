/** A test that reports a failure nobody expected must say so. */
export const fake = { exceptions: [] as unknown[] };

export function captureException(error: unknown) {
  fake.exceptions.push(error);
}
