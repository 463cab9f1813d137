import Share, { type ShareOptions as NativeOptions } from 'react-native-share';
import type { ShareOptions } from './shareOptions';

/** Opens the phone's share sheet; true when the customer has sent something. */
export async function share(options: ShareOptions) {
  const { success } = await Share.open({ ...options, failOnCancel: false } as NativeOptions);
  return success;
}
