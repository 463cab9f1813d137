import type { Kind } from './nativeModules';

/** What a sender writes into a push. */
export type PushData = Readonly<Record<string, unknown>>;

const words = { title: 'ZORBIN', body: 'Có tin mới' };
let last = 0;

/** Android hands over each value as a text. */
const toTexts = (data: PushData) =>
  Object.fromEntries(Object.entries(data).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]));

/** A notification as it comes from the native side of expo-notifications, for a push that wasn't sent by Expo's own service. */
function describe(kind: Kind, data: PushData, isPressed: boolean) {
  last += 1;
  const identifier = `push-${last}`;
  const [content, trigger] =
    kind === 'ios'
      ? [
          { ...words, data: null },
          { class: 'UNPushNotificationTrigger', payload: { aps: { alert: words }, ...data } },
        ]
      : isPressed
        ? // Firebase has shown this one, and leaves its own values among the data.
          [{ title: null, data: { 'google.message_id': identifier, from: '1', ...toTexts(data) } }, { channelId: null }]
        : [{ ...words, data: toTexts(data) }, { remoteMessage: { notification: words, data: { dataString: null, ...toTexts(data) } } }];
  return { date: Date.now(), request: { identifier, content, trigger: { type: 'push', ...trigger } } };
}

/** The customer's press on a push. */
const describePress = (kind: Kind, data: PushData) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: describe(kind, data, true),
});

type Emit = (module: string, event: string, details: object) => void;

/** Brings pushes to the app. The customer's press on the first one has started it. */
export function createPushes(kind: Kind, emit: Emit, first?: PushData) {
  let lastPress = first ? describePress(kind, first) : null;
  return {
    modules: {
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => lastPress,
        clearLastNotificationResponse: () => {
          lastPress = null;
        },
      },
    },
    /** Whether the phone still remembers a press. */
    hasPress: () => lastPress !== null,
    /** A push arrives while the app is in front. */
    receivePush(data: PushData) {
      const notification = describe(kind, data, false);
      emit('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
      emit('ExpoNotificationsHandlerModule', 'onHandleNotification', { id: notification.request.identifier, notification });
    },
    pressPush(data: PushData) {
      lastPress = describePress(kind, data);
      emit('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', lastPress);
    },
  };
}
