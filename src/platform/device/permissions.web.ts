import { translate } from '@/i18n/translate';
import { type Permission, PermissionStatus } from '@/model/app/permission';
import { alert } from '@/platform/messages/alert';
import { hasVendors } from '@/platform/vendors/askVendor';

const { AUTHORIZED, DENIED, UNAVAILABLE, UNDETERMINED } = PermissionStatus;
const statuses = { granted: AUTHORIZED, prompt: UNDETERMINED, default: UNDETERMINED, denied: DENIED };

/** The customer's answer. Afterwards some browsers still report "prompt", or report nothing at all. */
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

/** Browsers ask for the permission when the position is requested. Any error other than a refusal means that it was allowed. */
export async function askPermission(permission: Permission) {
  if (permission === 'notifications' && isAvailable(permission)) {
    // Some browsers refuse at once if the question doesn't follow a press.
    if (!navigator.userActivation.isActive) await new Promise((resolve) => window.addEventListener('click', resolve, { once: true, capture: true }));
    await Notification.requestPermission();
  }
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

/** Browsers have no such page. While they still ask, this asks; after a refusal it explains where the customer can change it. */
export async function openSettings(permission: Permission) {
  const isUndecided = permission === 'location' || (await checkPermission(permission)) === UNDETERMINED;
  const isAllowed = isUndecided && (await askPermission(permission)) === AUTHORIZED;
  for (const tell of watchers) tell();
  if (!isAllowed) await alert(getHint(permission));
}

function getHint(permission: Permission) {
  if (permission === 'location') {
    return { title: translate('location_permission.button.allowDesc'), message: translate('location_permission.button.hint_browser') };
  }
  return { message: translate(isAvailable(permission) ? 'notification.hint_browser' : 'notification.no_browser') };
}

/** Calls back after each change, which the browser's own controls allow at any time. */
export function watchPermissions(onChange: () => void) {
  const stop = new AbortController();
  const listen = async (name: PermissionName, change: () => void) => {
    const watched = await navigator.permissions.query({ name });
    watched.addEventListener('change', change, { signal: stop.signal });
  };
  const forgetAnswer = () => {
    answer = undefined;
    onChange();
  };
  // Some browsers report neither.
  listen('geolocation', forgetAnswer).catch(() => undefined);
  listen('notifications', onChange).catch(() => undefined);
  watchers.add(onChange);
  return () => {
    stop.abort();
    watchers.delete(onChange);
  };
}

/** Position and notifications need a secure page, and notifications a vendor who sends them; only iPhones ask about advertisers' tracking. */
function isAvailable(permission: Permission) {
  // The browser's file dialog needs no permission.
  if (permission === 'camera' || permission === 'photos') return true;
  if (permission === 'location') return window.isSecureContext && 'geolocation' in navigator;
  return permission === 'notifications' && hasVendors() && window.isSecureContext && 'Notification' in window;
}
