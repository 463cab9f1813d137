import type { Push, PushListeners } from '@/model/app/push';
import { onOutside } from './outside';

let stop = () => {};

/** Lets pushes in: the desk sends them. Later listeners take the place of earlier ones. */
export function configurePush({ onNotification }: PushListeners) {
  stop();
  stop = onOutside<Omit<Push, 'foreground'>>('push', (push) =>
    onNotification({ ...push, foreground: !push.userInteraction && document.visibilityState === 'visible' }),
  );
}
