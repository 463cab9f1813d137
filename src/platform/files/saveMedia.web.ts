import { isPageAddress } from '@/platform/addresses';

/** Downloads a photo or video. */
export async function saveMedia(url: string, name: string) {
  if (!isPageAddress(url)) throw new Error('Nothing is fetched from such an address.');
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The file couldn't be loaded: ${answer.status}`);
  const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(await answer.blob()), download: name });
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
