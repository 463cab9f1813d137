import { CommonError } from '@/model/errors';
import { isPageAddress } from '@/platform/addresses';
import { appendFile } from './appendFile';
import { type UploadOptions, watchForStall } from './uploadOptions';

/**
 * Posts a form with a file as its last field, and returns the text of the answer. Sends no access token and no cookies.
 * Throws a `CommonError`, or `{ code }` with the status of a refusal.
 */
export async function uploadFile({ url, fields = {}, file, onProgress, signal }: UploadOptions) {
  if (!isPageAddress(url)) throw new Error('No file goes to such an address.');
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  await appendFile(form, file);
  if (signal?.aborted) throw CommonError.CANCELLED;

  const request = new XMLHttpRequest();
  request.open('POST', url);
  request.withCredentials = false;
  return new Promise<string>((resolve, reject) => {
    const breakOff = (failure: string) => {
      reject(failure);
      request.abort();
    };
    const cancel = () => breakOff(CommonError.CANCELLED);
    const stall = watchForStall(() => breakOff(CommonError.REQUEST_TIMEOUT));
    signal?.addEventListener('abort', cancel);
    request.upload.onprogress = ({ loaded, total }) => {
      stall.move();
      if (total > 0) onProgress?.(loaded / total);
    };
    request.onload = () => (request.status >= 200 && request.status < 300 ? resolve(request.responseText) : reject({ code: request.status }));
    request.onerror = () => reject(CommonError.NETWORK_FAILED);
    request.onloadend = () => {
      stall.stop();
      signal?.removeEventListener('abort', cancel);
    };
    request.send(form);
  });
}
