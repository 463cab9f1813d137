import { expect } from 'vitest';

/** Prints one measured line beside its limit, and fails when it is over. */
export function report(what: string, value: number, unit: string, limit?: number) {
  const allowed = limit === undefined ? '' : `   limit ${limit} ${unit}`;
  console.log(`${what.padEnd(52)} ${value.toFixed(value < 10 ? 1 : 0).padStart(6)} ${unit}${allowed}`);
  if (limit !== undefined) expect(value, what).toBeLessThanOrEqual(limit);
}

export const median = (values: readonly number[]) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;
