import type { Vendor } from '@/model/app/analytics';
import { withoutSecrets } from '@/utils/withoutSecrets';

type Call = { readonly vendor: Vendor; readonly operation: string; readonly values: readonly unknown[] };

/** The calls that the outside services have received. */
export const fake = { calls: [] as Call[] };

export function callVendor(vendor: Vendor, operation: string, ...values: unknown[]) {
  fake.calls.push({ vendor, operation, values: withoutSecrets(values) });
}
