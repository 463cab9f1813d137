import { playSound } from '@/platform/device/sound';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';
import { createQueue } from '@/utils/queue';
import { sendAmplitudeEvent } from './analytics';
import { captureException } from './crashReports';

export type InAppMessageButton = {
  readonly text: string;
  /** Opens `uri`, or only closes the message. */
  readonly clickAction: 'uri' | 'news_feed' | 'none';
  readonly uri?: string;
};

/** A message of the marketing service, shown above the app. */
export type InAppMessage = {
  readonly title?: string;
  readonly message?: string;
  readonly image?: string;
  readonly buttons?: readonly InAppMessageButton[];
  readonly extras?: Readonly<Record<string, string | undefined>>;
};

/** `closed` resolves when the message has left the screen, or was hidden before it came there. */
type Listener = (message: InAppMessage, closed: Promise<void>) => void;

const listeners = new Set<Listener>();

/** The messages to show, one after another, in `InAppMessageHost`. */
export const inAppMessages = createQueue<InAppMessage, void>();

/** Removes a message, even before it is shown. */
export const hideInAppMessage = (message: InAppMessage) => inAppMessages.find(message)?.answer();

/** Calls the listener for every new message. */
export function onInAppMessage(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const startInAppMessages = () => onVendorEvent('inAppMessage', receive);

function receive(message: InAppMessage) {
  const closed = inAppMessages.ask(message);
  const { sound = '', vibrate } = message.extras ?? {};
  if (sound.startsWith('https://')) playSound(sound, { vibrates: Boolean(vibrate) }).catch(captureException);
  for (const listener of listeners) {
    try {
      listener(message, closed);
    } catch (error) {
      captureException(error);
    }
  }
}

/** The links behind the buttons of past messages, to count when the customer follows one. */
type MessageAction = { readonly uri: string; readonly userID: string; readonly uuid?: string; readonly name: string; readonly eventName: string };
let messageActions: readonly MessageAction[] = [];

/** Reports a message that has an event name, for the customer who sees it. */
export function countInAppMessage({ extras = {}, buttons = [] }: InAppMessage, userID?: string) {
  const { eventName, name, uuid } = extras;
  if (!eventName || !name || !userID) return;
  sendAmplitudeEvent(eventName, { uuid, userID, name, timestamp: Date.now() });
  const links = buttons.flatMap(({ clickAction, uri }) => (clickAction === 'uri' && uri ? { uri, userID, uuid, name, eventName } : []));
  messageActions = [...messageActions, ...links];
}

/** Reports an opened link, if it was behind a button of a message. */
export function countMessageAction(uri: string, userID?: string) {
  const action = messageActions.find((one) => one.uri === uri && one.userID === userID);
  if (!action?.uuid) return;
  const { name, uuid, eventName } = action;
  sendAmplitudeEvent(`${eventName}_ACTION`, { name, uuid, userID, timestamp: Date.now() });
}
