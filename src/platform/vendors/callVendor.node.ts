import type { Vendor } from '@/model/app/analytics';
import { withoutSecrets } from '@/utils/withoutSecrets';

type Call = { readonly vendor: Vendor; readonly operation: string; readonly values: readonly unknown[] };

/** What the outside services have heard. */
export const fake = { calls: [] as Call[] };

export function callVendor(vendor: Vendor, operation: string, ...values: unknown[]) {
  fake.calls.push({ vendor, operation, values: withoutSecrets(values) });
}
