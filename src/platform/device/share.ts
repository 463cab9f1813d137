import Share, { type ShareOptions as NativeOptions } from 'react-native-share';
import type { ShareOptions } from './shareOptions';

/** If false, `share` only copies. */
export const hasShareSheet = true;

/** Opens the phone's share sheet; true if the customer has sent something. */
export async function share(options: ShareOptions) {
  const { success } = await Share.open({ ...options, failOnCancel: false } as NativeOptions);
  return success;
}
