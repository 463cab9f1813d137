import { CommonError } from '@/model/errors';
import { askService } from '@/platform/askService';
import { build } from '@/platform/build';

/** Whether outside services can be reached: in development the local service plays them all, elsewhere none is there yet. */
export const hasVendors = () => build.environment === 'development';

/** Asks an outside service something that needs an answer. */
export async function askVendor<Answer>(question: string, body: object = {}) {
  if (!hasVendors()) throw CommonError.NETWORK_FAILED;
  return askService<Answer>(`vendors/${question}`, body);
}
