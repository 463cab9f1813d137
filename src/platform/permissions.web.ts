import { translate } from '@/i18n/translate';
import { type Permission, PermissionStatus } from '@/model/app/permission';
import { alert } from './alert';

const { AUTHORIZED, DENIED, UNAVAILABLE, UNDETERMINED } = PermissionStatus;
const statuses = { granted: AUTHORIZED, prompt: UNDETERMINED, default: UNDETERMINED, denied: DENIED };

/** How the customer has answered. A browser can go on saying "prompt" after that, or not tell at all. */
let answer: PermissionStatus | undefined;
const watchers = new Set<() => void>();

const queryLocation = async () => navigator.permissions.query({ name: 'geolocation' });

export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  if (!isAvailable(permission)) return UNAVAILABLE;
  if (permission === 'camera' || permission === 'photos') return AUTHORIZED;
  if (permission === 'notifications') return statuses[Notification.permission];
  return (
    answer ??
    queryLocation().then(
      ({ state }) => statuses[state],
      () => UNDETERMINED,
    )
  );
}

/** A browser asks for the position by being asked for it: whatever else keeps it from coming, it was allowed. */
export async function askPermission(permission: Permission) {
  if (permission === 'notifications' && isAvailable(permission)) await Notification.requestPermission();
  if (permission === 'location' && isAvailable(permission)) {
    answer = await new Promise<PermissionStatus>((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(AUTHORIZED),
        ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? DENIED : AUTHORIZED),
        { maximumAge: 60_000, timeout: 15_000 },
      ),
    );
  }
  return checkPermission(permission);
}

export const hasSettings = false;

/** A browser has no such page. It is let to ask while it still may; after that only the customer finds the way. */
export async function openSettings() {
  const isAllowed = (await askPermission('location')) === AUTHORIZED;
  for (const tell of watchers) tell();
  if (isAllowed) return;
  await alert({ title: translate('location_permission.button.allowDesc'), message: translate('location_permission.button.hint_browser') });
}

/** Tells each change, which a browser's own controls can make at any time. */
export function watchPermission(permission: Permission, onChange: () => void) {
  if (permission !== 'location' || !isAvailable(permission)) return () => undefined;
  const stop = new AbortController();
  const change = () => {
    answer = undefined;
    onChange();
  };
  queryLocation().then(
    (watched) => watched.addEventListener('change', change, { signal: stop.signal }),
    () => undefined,
  );
  watchers.add(onChange);
  return () => {
    stop.abort();
    watchers.delete(onChange);
  };
}

/** Plain HTTP from another machine has no position and no notifications; the question for advertisers' tracking belongs to iPhones. */
function isAvailable(permission: Permission) {
  // The browser's file dialog hands over what was taken or chosen there.
  if (permission === 'camera' || permission === 'photos') return true;
  if (permission === 'location') return window.isSecureContext && 'geolocation' in navigator;
  return permission === 'notifications' && window.isSecureContext && 'Notification' in window;
}
