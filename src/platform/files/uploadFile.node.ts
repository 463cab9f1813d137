import { CommonError } from '@/model/errors';
import { isPageAddress } from '@/platform/addresses';
import { type UploadOptions, watchForStall } from './uploadOptions';

const PARTS = 4;

/** Node has no XMLHttpRequest, so this sends the same form in a few pieces. */
export async function uploadFile({ url, fields = {}, file, onProgress, signal }: UploadOptions) {
  if (!isPageAddress(url)) throw new Error('No file goes to such an address.');
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('file', new File([await (await fetch(file.uri)).arrayBuffer()], file.name, { type: file.mimeType }));
  const written = new Response(form);
  const type = written.headers.get('content-type') ?? '';
  const bytes = new Uint8Array(await written.arrayBuffer());

  const timeout = new AbortController();
  const stall = watchForStall(() => timeout.abort());
  const getFailure = () => {
    if (signal?.aborted) return CommonError.CANCELLED;
    return timeout.signal.aborted ? CommonError.REQUEST_TIMEOUT : CommonError.NETWORK_FAILED;
  };
  let sent = 0;
  const body = new ReadableStream({
    pull(stream) {
      stall.move();
      onProgress?.(sent / bytes.length);
      if (sent === bytes.length) return stream.close();
      const part = bytes.slice(sent, sent + Math.ceil(bytes.length / PARTS));
      sent += part.length;
      stream.enqueue(part);
    },
  });
  try {
    const end = AbortSignal.any([timeout.signal, ...(signal ? [signal] : [])]);
    const request = { method: 'POST', headers: { 'Content-Type': type }, body, duplex: 'half', signal: end } as RequestInit;
    const answer = await fetch(url, request).catch(() => Promise.reject(getFailure()));
    if (!answer.ok) throw { code: answer.status };
    return await answer.text();
  } finally {
    stall.stop();
  }
}
