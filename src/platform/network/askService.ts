import { CommonError } from '@/model/errors';
import { build } from '@/platform/build';
import { getLanguages } from '@/platform/device/locale';
import { inTime } from '@/utils/inTime';
import { request } from './request';

const TIMEOUT = 30_000;

/** Asks the service something that needs no customer. */
export function askService<Answer>(question: string, body: object): Promise<Answer> {
  const asked = request(`${build.apiUrl}/v3/${question}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'Accept-Language': getLanguages()[0] ?? 'en' },
    body: JSON.stringify(body),
  }).then(({ status, text }) => {
    if (status >= 400) throw new Error(`The service answers ${question} with ${status}`);
    return JSON.parse(text) as Answer;
  });
  return inTime(asked, TIMEOUT, CommonError.REQUEST_TIMEOUT);
}
