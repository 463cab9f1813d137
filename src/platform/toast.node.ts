/** The messages that a customer would have seen. */
export const fake = { shown: [] as unknown[] };

export function showToast(message: unknown, ..._others: unknown[]) {
  fake.shown.push(message);
}
