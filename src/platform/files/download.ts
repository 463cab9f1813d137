import { isPageAddress } from '@/platform/addresses';

/** Downloads a picture and returns it as a `data:` address. */
export async function downloadPicture(url: string) {
  if (!isPageAddress(url)) throw new Error('This is no address of a picture.');
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The picture couldn't be loaded: ${answer.status}`);
  const bytes = new Uint8Array(await answer.arrayBuffer());
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return `data:${answer.headers.get('content-type')};base64,${btoa(text)}`;
}
