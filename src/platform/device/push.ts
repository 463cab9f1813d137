import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import type { PushData, PushListeners } from '@/model/app/push';

let subscriptions: readonly { remove(): void }[] = [];

/** Clears the badge and listens to notifications, including the one that has started the app. New listeners replace the old ones. */
export function configurePush({ onNotification, onAction }: PushListeners) {
  const open = ({ notification, actionIdentifier }: Notifications.NotificationResponse) => {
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
  if (first) open(first);
  Notifications.clearLastNotificationResponse();
}

/** The address of this phone for push notifications. */
export const getPushToken = async (): Promise<string | null> => (await Notifications.getDevicePushTokenAsync()).data;

const readData = ({ request }: Notifications.Notification) => request.content.data as PushData;

/** While the app is open, a notification is silent unless it brings its own sound. */
const showInFront = async ({ request }: Notifications.Notification) => ({
  shouldShowBanner: true,
  shouldShowList: true,
  shouldSetBadge: false,
  shouldPlaySound: request.content.sound === 'custom',
});
