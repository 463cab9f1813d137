import type { MediaFile } from './mediaFile';
import type { PhotoOptions } from './photoOptions';

type Rewritten = PhotoOptions & { readonly uri: string };

/** The rewritten photos and their options; a test can make a photo unreadable. */
export const fake = { rewritten: [] as Rewritten[], isReadable: true };

export async function rewritePhoto(uri: string, options: PhotoOptions): Promise<MediaFile> {
  if (!fake.isReadable) throw new Error('This is no photo.');
  fake.rewritten.push({ uri, ...options });
  // Each rewritten photo gets an address of its own.
  return { uri: `${uri}#${fake.rewritten.length}`, mimeType: 'image/jpeg', size: 4 };
}
