import type { Dispatch, SetStateAction } from 'react';
import { translate } from '@/i18n/translate';
import type { ChatFile } from '@/model/chat/file';
import { openSettings } from '@/platform/device/permissions';
import type { MediaFile } from '@/platform/files/mediaFile';
import { PickerError, type PickerOptions } from '@/platform/files/pickerOptions';
import { pickMedia } from '@/platform/files/pickMedia';
import { rewritePhoto } from '@/platform/files/rewritePhoto';
import { ask } from '@/platform/messages/ask';
import { showToast } from '@/platform/messages/toast';
import { sendEvent } from '@/platform/vendors/analytics';
import { isIOS } from '@/utils/system';

const from = 'ChatScreen';
const PHOTO = { maxSide: 1440, quality: 0.8 };
const LARGEST = 25 * 1024 * 1024;

/** The chosen photo or video; without a file while that is being prepared. */
export type Choice = { readonly file?: ChatFile };

/** The menu for choosing a photo or video. A later choice, or none, isn't replaced by an earlier one that took longer. */
export function useChatMenuItems(setChoice: Dispatch<SetStateAction<Choice | undefined>>) {
  const pick = (options: PickerOptions, tell: (picked: MediaFile) => void) => async () => {
    const preparing: Choice = {};
    const finish = (choice?: Choice) => setChoice((current) => (current === preparing ? choice : current));
    try {
      const picked = await pickMedia(options);
      setChoice(preparing);
      tell(picked);
      const file = await prepare(picked);
      finish(file.size > LARGEST ? undefined : { file });
      if (file.size > LARGEST) showToast(translate('chat.too_large'));
    } catch (error) {
      finish();
      await explain(error, options);
    }
  };
  const take = (kind: 'photo' | 'video') => {
    const open = pick({ source: 'camera', kinds: [kind] }, () => sendEvent(kind === 'photo' ? 'Take Photo' : 'Take Video', { from }));
    return () => {
      sendEvent('Request Camera Permission', { from });
      void open();
    };
  };
  const choose = pick({ source: 'library', kinds: ['photo', 'video'] }, ({ mimeType }) =>
    sendEvent('Select Media From Gallery', { from, type: mimeType }),
  );

  return [
    { label: translate('inbox.take_a_photo'), icon: 'TakePhoto', onPress: take('photo') },
    { label: translate('inbox.take_a_video'), icon: 'TakeVideo', onPress: take('video') },
    {
      label: translate('inbox.photo_library'),
      icon: 'PhotoLibrary',
      onPress() {
        if (isIOS) sendEvent('Request Photo Library Permission', { from });
        void choose();
      },
    },
  ] as const;
}

/** Photos are sent without the place and time that the camera stores in them. */
async function prepare(picked: MediaFile): Promise<ChatFile> {
  const { uri, mimeType, size } = picked.mimeType.startsWith('image/') ? await rewritePhoto(picked.uri, PHOTO) : picked;
  return { url: uri, name: uri.split('/').at(-1) ?? '', type: mimeType, size };
}

async function explain(error: unknown, { source, kinds }: PickerOptions) {
  if (error === PickerError.CANCELLED) return;
  if (error !== PickerError.NO_CAMERA_PERMISSION && error !== PickerError.NO_LIBRARY_PERMISSION) {
    return showToast(translate(kinds?.[0] === 'video' ? 'inbox.could_not_get_video' : 'inbox.could_not_get_photo'));
  }
  const wantsToAllow = await ask({
    title: translate(source === 'camera' ? 'inbox.allow_zorbin_to_access_camera' : 'inbox.allow_zorbin_to_access_library'),
    message: translate('inbox.we_need_this_permission'),
    confirm: translate('inbox.open_settings'),
    cancel: translate('inbox.later'),
  });
  if (wantsToAllow) await openSettings(source === 'camera' ? 'camera' : 'photos');
}
