import type { ShareOptions } from './shareOptions';

/** What a customer would have sent; steers whether they do. */
export const fake = { shared: [] as ShareOptions[], isSent: true };

export const hasShareSheet = true;

export async function share(options: ShareOptions) {
  fake.shared.push(options);
  return fake.isSent;
}
