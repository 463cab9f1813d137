import type { Push, PushListeners } from '@/model/app/push';
import { onVendorEvent } from './vendorEvents';

let stop = () => {};

/** Lets pushes in: the desk sends them. Later listeners take the place of earlier ones. */
export function configurePush({ onNotification }: PushListeners) {
  stop();
  stop = onVendorEvent<Omit<Push, 'foreground'>>('push', (push) =>
    onNotification({ ...push, foreground: !push.userInteraction && document.visibilityState === 'visible' }),
  );
}

/** The desk reaches a browser without. */
export const getPushToken = async (): Promise<string | null> => null;
