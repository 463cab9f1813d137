import { build } from './build';

/** Asks an outside service something that needs an answer. In development the local service plays them all. */
export async function askVendor<Answer>(question: string, body?: unknown): Promise<Answer> {
  const answer = await fetch(`${build.apiUrl}/v3/vendors/${question}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body ?? {}),
  });
  if (!answer.ok) throw new Error(`${question}: ${answer.status}`);
  return answer.json();
}
