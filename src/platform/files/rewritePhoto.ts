import { File } from 'expo-file-system';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import type { MediaFile } from './mediaFile';
import { fitWithin, type PhotoOptions } from './photoOptions';

/** Saves a photo as a new JPEG: upright, limited in size, and without the place and time that the camera has stored in it. */
export async function rewritePhoto(uri: string, { maxSide, quality }: PhotoOptions): Promise<MediaFile> {
  const whole = await render(uri);
  const size = fitWithin(whole, maxSide);
  const fitted = size.width < whole.width || size.height < whole.height ? await render(whole, size) : whole;
  const saved = await fitted.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // Each photo can use up to 200 MB of memory until it is released.
  for (const image of new Set([whole, fitted])) image.release();
  return { uri: saved.uri, mimeType: 'image/jpeg', size: new File(saved.uri).size };
}

async function render(photo: string | ImageRef, size?: { readonly width: number; readonly height: number }) {
  const context = ImageManipulator.manipulate(photo);
  if (size) context.resize(size);
  const image = await context.renderAsync();
  context.release();
  return image;
}
