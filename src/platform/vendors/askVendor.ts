import { CommonError } from '@/model/errors';
import { build } from '@/platform/build';
import { askService } from '@/platform/network/askService';

/** Whether outside services are available: in development the local service stands in for all of them, other builds have none. */
export const hasVendors = () => build.environment === 'development';

/** Asks an outside service for data. */
export async function askVendor<Answer>(question: string, body: object = {}) {
  if (!hasVendors()) throw CommonError.NETWORK_FAILED;
  return askService<Answer>(`vendors/${question}`, body);
}
