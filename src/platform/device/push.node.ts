import type { PushData, PushListeners } from '@/model/app/push';

export const fake = {
  listeners: null as PushListeners | null,
  token: 'phone-1' as string | null,
  receive: (data: PushData) => fake.listeners?.onNotification({ foreground: true, userInteraction: false, data }),
  open: (data: PushData) => fake.listeners?.onNotification({ foreground: false, userInteraction: true, data }),
};

export function configurePush(to: PushListeners) {
  fake.listeners = to;
}

export const getPushToken = async () => fake.token;
