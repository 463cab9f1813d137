import type { AlertOptions } from './alertOptions';

/** Steers and watches alerts in a test. */
export const fake = {
  shown: [] as AlertOptions[],
  /** Answers the next alerts: with their last button, unless a test sets another. */
  press: (options: AlertOptions): number | Promise<number> => (options.buttons?.length ?? 1) - 1,
};

export async function alert(options: AlertOptions) {
  fake.shown.push(options);
  return fake.press(options);
}
