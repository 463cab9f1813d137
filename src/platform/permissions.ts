import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import * as Tracking from 'expo-tracking-transparency';
import { Linking } from 'react-native';
import { type Permission, PermissionStatus } from '@/model/app/permission';
import { isIOS } from '@/utils/system';

type Answer = { readonly granted: boolean; readonly canAskAgain: boolean; readonly accessPrivileges?: 'all' | 'limited' | 'none' };
type Question = {
  readonly isAvailable: () => Promise<boolean> | boolean;
  readonly check: () => Promise<Answer>;
  readonly ask: () => Promise<Answer>;
};

const allowed: Answer = { granted: true, canAskAgain: true };

const questions: Record<Permission, Question> = {
  location: {
    isAvailable: Location.hasServicesEnabledAsync,
    check: Location.getForegroundPermissionsAsync,
    ask: Location.requestForegroundPermissionsAsync,
  },
  notifications: {
    isAvailable: () => true,
    check: checkNotifications,
    ask: () => Notifications.requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true } }),
  },
  tracking: {
    isAvailable: Tracking.isAvailable,
    check: Tracking.getTrackingPermissionsAsync,
    ask: Tracking.requestTrackingPermissionsAsync,
  },
  camera: {
    isAvailable: () => true,
    check: ImagePicker.getCameraPermissionsAsync,
    ask: ImagePicker.requestCameraPermissionsAsync,
  },
  // Android's own picker shows the photos and hands over the chosen one: the app needs no leave to see them all.
  photos: {
    isAvailable: () => true,
    check: isIOS ? () => ImagePicker.getMediaLibraryPermissionsAsync() : async () => allowed,
    ask: isIOS ? () => ImagePicker.requestMediaLibraryPermissionsAsync() : async () => allowed,
  },
};

/** An iPhone may have allowed them and show none at all: then it may be asked again. */
async function checkNotifications() {
  const answer = await Notifications.getPermissionsAsync();
  const { status: _, alertStyle, allowsPreviews, ...ways } = answer.ios ?? {};
  const isMute = answer.granted && answer.ios && !Object.values(ways).some(Boolean);
  return isMute ? { granted: false, canAskAgain: true } : answer;
}

/** What the customer has allowed so far. Location counts as unavailable while the phone's location services are off. */
export const checkPermission = (permission: Permission) => put(permission, 'check');

/** Lets the phone ask the customer. It does so once; afterwards it repeats the answer. */
export const askPermission = (permission: Permission) => put(permission, 'ask');

async function put(permission: Permission, question: 'check' | 'ask'): Promise<PermissionStatus> {
  const { isAvailable, [question]: answer } = questions[permission];
  if (!(await isAvailable())) return PermissionStatus.UNAVAILABLE;
  const { granted, canAskAgain, accessPrivileges } = await answer();
  if (accessPrivileges === 'limited') return PermissionStatus.LIMITED;
  if (granted) return PermissionStatus.AUTHORIZED;
  return canAskAgain ? PermissionStatus.UNDETERMINED : PermissionStatus.DENIED;
}

/** Whether there is a page to open, and a way there to show. */
export const hasSettings = true;

const watchers = new Set<() => void>();

/**
 * Opens the app's own page of the phone's settings: `openSettings('notifications')`.
 * That page lists notifications only once the app has asked for them. Until then the phone asks in its place.
 */
export async function openSettings(permission: Permission) {
  const isUndecided = permission === 'notifications' && (await checkPermission(permission)) === PermissionStatus.UNDETERMINED;
  if (!isUndecided) return Linking.openSettings();
  await askPermission(permission);
  for (const tell of watchers) tell();
}

/** Tells when the customer has answered here. After a change in the settings the app looks by itself, as it comes back to the front. */
export function watchPermissions(onChange: () => void) {
  watchers.add(onChange);
  return () => void watchers.delete(onChange);
}
