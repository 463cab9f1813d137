import { CommonError } from '@/model/errors';
import { build } from './build';
import { getLanguages } from './locale';

/** Asks an outside service something that needs an answer. In development the local service plays them all; elsewhere none is reached yet. */
export async function askVendor<Answer>(question: string, body: object = {}): Promise<Answer> {
  if (build.environment !== 'development') throw CommonError.NETWORK_FAILED;
  const answer = await fetch(`${build.apiUrl}/v3/vendors/${question}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'Accept-Language': getLanguages()[0] ?? 'en' },
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw CommonError.NETWORK_FAILED;
  return answer.json();
}
