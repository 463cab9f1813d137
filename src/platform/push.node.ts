import type { Push, PushData } from '@/model/app/push';

type Listeners = { readonly onNotification: (push: Push) => void; readonly onAction: (push: Push) => void };

let listeners: Listeners | undefined;

export const fake = {
  receive: (data: PushData) => listeners?.onNotification({ foreground: true, userInteraction: false, data }),
  open: (data: PushData) => listeners?.onNotification({ foreground: false, userInteraction: true, data }),
};

export function configurePush(to: Listeners) {
  listeners = to;
}
