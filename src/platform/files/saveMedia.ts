import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { isPageAddress } from '@/platform/addresses';

/** Downloads a photo or video and saves it among those on the phone. */
export async function saveMedia(url: string, name: string) {
  if (!isPageAddress(url)) throw new Error('Nothing is fetched from such an address.');
  // Newer phones need no permission for this. If a required one is missing, saving fails below.
  await requestPermissionsAsync(true);
  const file = await File.downloadFileAsync(url, new File(Paths.cache, name), { idempotent: true });
  try {
    await Asset.create(file.uri);
  } finally {
    file.delete();
  }
}
