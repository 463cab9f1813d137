import { translate } from '@/i18n/translate';
import type { Push, PushListeners } from '@/model/app/push';
import { showToast } from '@/platform/messages/toast';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';

let stop = () => {};

/** Listens to notifications, which the desk sends. New listeners replace the old ones. */
export function configurePush({ onNotification }: PushListeners) {
  stop();
  stop = onVendorEvent<Omit<Push, 'foreground'>>('push', (push) => {
    const receive = (userInteraction: boolean) =>
      onNotification({ ...push, userInteraction, foreground: !userInteraction && document.visibilityState === 'visible' });
    receive(push.userInteraction);
    if (!push.userInteraction) showMessage(push, () => receive(true));
  });
}

const LONGEST_TEXT = 80;

/** Phones show the notification themselves; a browser shows a toast. */
function showMessage({ data: { sendbird, text: words } }: Pick<Push, 'data'>, onPress: () => void) {
  const text = sendbird?.message ? [sendbird.sender?.name, sendbird.message].filter(Boolean).join(': ') : words;
  if (!text) return;
  const shown = text.length > LONGEST_TEXT ? `${text.slice(0, LONGEST_TEXT)}…` : text;
  showToast(shown, 6000, { onPress, rightButtonTitle: translate('common.see'), toastContainer: { top: 56 } });
}

/** The desk needs no token to reach a browser. */
export const getPushToken = async (): Promise<string | null> => null;
