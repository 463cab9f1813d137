/** The failures that were reported. */
export const fake = { exceptions: [] as unknown[] };

export function captureException(error: unknown) {
  fake.exceptions.push(error);
}
