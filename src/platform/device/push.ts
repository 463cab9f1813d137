import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import type { PushData, PushListeners } from '@/model/app/push';
import { getItem, setItem } from '@/platform/storage/storedItems';

let subscriptions: readonly { remove(): void }[] = [];

/** Clears the badge and listens to notifications, including the one that has started the app. New listeners replace the old ones. */
export function configurePush({ onNotification, onAction }: PushListeners) {
  const open = ({ notification, actionIdentifier }: Press) => {
    // The phone remembers the press: the next call would find it as the one that has started the app.
    Notifications.clearLastNotificationResponse();
    const isPush = actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER;
    (isPush ? onNotification : onAction)({ foreground: false, userInteraction: true, data: readData(notification) });
  };

  void Notifications.setBadgeCountAsync(0);
  Notifications.setNotificationHandler({ handleNotification: showInFront });
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [
    Notifications.addNotificationReceivedListener((notification) =>
      onNotification({ foreground: AppState.currentState === 'active', userInteraction: false, data: readData(notification) }),
    ),
    Notifications.addNotificationResponseReceivedListener(open),
  ];
  const first = Notifications.getLastNotificationResponse();
  Notifications.clearLastNotificationResponse();
  if (first) void openOnce(first, open);
}

type Press = Notifications.NotificationResponse;

/** When Android restarts the app from the list of recent apps, it hands over the notification that had started it before. */
async function openOnce(press: Press, open: (press: Press) => void) {
  const { request, date } = press.notification;
  // Senders can use an identifier again.
  const id = `${request.identifier} ${date}`;
  if ((await getItem('openedPush')) === id) return;
  void setItem('openedPush', id);
  open(press);
}

/** The address of this phone for push notifications. */
export const getPushToken = async (): Promise<string | null> => (await Notifications.getDevicePushTokenAsync()).data;

/**
 * The data as its sender wrote it. On iPhones it is in the trigger, because `content.data` is only filled by Expo's own push service.
 * On Android every value is a text, also a record or a list.
 */
function readData({ request: { trigger, content } }: Notifications.Notification): PushData {
  const payload = trigger && 'payload' in trigger ? trigger.payload : null;
  const data: PushData = { ...(payload ?? content.data) };
  return { ...data, sendbird: parse(data.sendbird), user_unique_key: parse(data.user_unique_key) };
}

function parse<Value>(value: Value): Value | undefined {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

/** While the app is open, a notification is silent unless it brings its own sound. */
const showInFront = async ({ request }: Notifications.Notification) => ({
  shouldShowBanner: true,
  shouldShowList: true,
  shouldSetBadge: false,
  shouldPlaySound: request.content.sound === 'custom',
});
