import { translate } from '@/i18n/translate';
import { type Permission, PermissionStatus } from '@/model/app/permission';
import { alert } from './alert';

const names = { location: 'geolocation', notifications: 'notifications' } as const;
const statuses = { granted: PermissionStatus.AUTHORIZED, prompt: PermissionStatus.UNDETERMINED, denied: PermissionStatus.DENIED };

export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  if (!isAvailable(permission)) return PermissionStatus.UNAVAILABLE;
  return statuses[(await navigator.permissions.query({ name: names[permission] })).state];
}

/** A browser asks for the position by being asked for it. */
export async function askPermission(permission: Permission) {
  if (permission === 'notifications' && isAvailable(permission)) await Notification.requestPermission();
  if (permission === 'location' && isAvailable(permission)) {
    await new Promise<void>((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        () => resolve(),
      ),
    );
  }
  return checkPermission(permission);
}

/** A browser has no such page. It is let to ask while it still may; after that only the customer finds the way. */
export async function openSettings() {
  if ((await checkPermission('location')) === PermissionStatus.UNDETERMINED) await askPermission('location');
  else await alert({ title: translate('location_permission.button.allowDesc'), message: translate('location_permission.button.hint_browser') });
}

/** Tells each change, which a browser's own controls can make at any time. */
export function watchPermission(permission: Permission, onChange: () => void) {
  if (!isAvailable(permission)) return () => undefined;
  const watched = navigator.permissions.query({ name: names[permission] });
  const stop = new AbortController();
  watched.then((it) => it.addEventListener('change', onChange, { signal: stop.signal }));
  return () => stop.abort();
}

/** Plain HTTP from another machine has neither; the question for advertisers' tracking belongs to iPhones. */
function isAvailable(permission: Permission): permission is keyof typeof names {
  if (permission === 'location') return window.isSecureContext && 'geolocation' in navigator;
  return permission === 'notifications' && window.isSecureContext && 'Notification' in window;
}
