import { CameraType, type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync, UIImagePickerPresentationStyle } from 'expo-image-picker';
import { PermissionStatus } from '@/model/app/permission';
import { askPermission } from '@/platform/device/permissions';
import type { MediaFile } from './mediaFile';
import { PickerError, type PickerOptions } from './pickerOptions';

const { AUTHORIZED, LIMITED } = PermissionStatus;

/**
 * Lets the customer take a photo or video, or choose one; throws a `PickerError` if none was picked.
 * Browsers open their file dialog for both, and only right after a press.
 */
export async function pickMedia({ source, kinds = ['photo'] }: PickerOptions): Promise<MediaFile> {
  const permission = await askPermission(source === 'camera' ? 'camera' : 'photos');
  if (permission !== AUTHORIZED && permission !== LIMITED) {
    throw source === 'camera' ? PickerError.NO_CAMERA_PERMISSION : PickerError.NO_LIBRARY_PERMISSION;
  }
  const options: ImagePickerOptions = { mediaTypes: kinds.map((kind) => (kind === 'photo' ? 'images' : 'videos')) };
  const { assets } = await (source === 'camera' ? openCamera(options) : launchImageLibraryAsync(options));
  const picked = assets?.[0];
  if (!picked) throw PickerError.CANCELLED;
  const mimeType = picked.mimeType ?? (picked.type === 'video' ? 'video/mp4' : 'image/jpeg');
  return { uri: picked.uri, mimeType, size: picked.fileSize ?? 0 };
}

const openCamera = (options: ImagePickerOptions) =>
  launchCameraAsync({ ...options, cameraType: CameraType.back, presentationStyle: UIImagePickerPresentationStyle.FULL_SCREEN });
