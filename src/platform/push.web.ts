import type { Push } from '@/model/app/push';
import { onOutside } from './outside';

type Listeners = { readonly onNotification: (push: Push) => void; readonly onAction: (push: Push) => void };

let stop = () => {};

/** Lets pushes in: the desk sends them. Later listeners take the place of earlier ones. */
export function configurePush({ onNotification }: Listeners) {
  stop();
  stop = onOutside<Omit<Push, 'foreground'>>('push', (push) =>
    onNotification({ ...push, foreground: !push.userInteraction && document.visibilityState === 'visible' }),
  );
}
