import type { PushData, PushListeners } from '@/model/app/push';

let listeners: PushListeners | undefined;

export const fake = {
  receive: (data: PushData) => listeners?.onNotification({ foreground: true, userInteraction: false, data }),
  open: (data: PushData) => listeners?.onNotification({ foreground: false, userInteraction: true, data }),
};

export function configurePush(to: PushListeners) {
  listeners = to;
}
