import type { ShareOptions } from './shareOptions';

/** What was shared; a test can let the customer cancel. */
export const fake = { shared: [] as ShareOptions[], isSent: true };

export const hasShareSheet = true;

export async function share(options: ShareOptions) {
  fake.shared.push(options);
  return fake.isSent;
}
