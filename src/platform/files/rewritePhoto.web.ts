import type { MediaFile } from './mediaFile';
import { fitWithin, type PhotoOptions } from './photoOptions';

/** Saves a photo as a new JPEG: upright, limited in size, and without the place and time that the camera has stored in it. */
export async function rewritePhoto(uri: string, { maxSide, quality }: PhotoOptions): Promise<MediaFile> {
  const photo = new Image();
  photo.src = uri;
  await photo.decode();
  const { width, height } = fitWithin({ width: photo.naturalWidth, height: photo.naturalHeight }, maxSide);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser can draw no photo.');
  // JPEG has no transparency: without this, transparent areas would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(photo, 0, 0, width, height);
  const written = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!written) throw new Error('The browser can write no photo.');
  return { uri: URL.createObjectURL(written), mimeType: 'image/jpeg', size: written.size };
}
