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
  // Android's own picker returns only the chosen photo, so the app needs no permission for all photos.
  photos: {
    isAvailable: () => true,
    check: isIOS ? () => ImagePicker.getMediaLibraryPermissionsAsync() : async () => allowed,
    ask: isIOS ? () => ImagePicker.requestMediaLibraryPermissionsAsync() : async () => allowed,
  },
};

/** On an iPhone notifications can be allowed but all turned off: then the app may ask again. */
async function checkNotifications() {
  const answer = await Notifications.getPermissionsAsync();
  const { status: _, alertStyle, allowsPreviews, ...ways } = answer.ios ?? {};
  const isMute = answer.granted && answer.ios && !Object.values(ways).some(Boolean);
  return isMute ? { granted: false, canAskAgain: true } : answer;
}

/** The current permission. Location counts as unavailable while the phone's location services are off. */
export const checkPermission = (permission: Permission) => put(permission, 'check');

/** Lets the phone ask the customer. It asks only once, and repeats the answer afterwards. */
export const askPermission = (permission: Permission) => put(permission, 'ask');

async function put(permission: Permission, question: 'check' | 'ask'): Promise<PermissionStatus> {
  const { isAvailable, [question]: answer } = questions[permission];
  if (!(await isAvailable())) return PermissionStatus.UNAVAILABLE;
  const { granted, canAskAgain, accessPrivileges } = await answer();
  if (accessPrivileges === 'limited') return PermissionStatus.LIMITED;
  if (granted) return PermissionStatus.AUTHORIZED;
  return canAskAgain ? PermissionStatus.UNDETERMINED : PermissionStatus.DENIED;
}

/** Whether the phone has a settings page that the app can open. */
export const hasSettings = true;

const watchers = new Set<() => void>();

/**
 * Opens the app's page in the phone's settings: `openSettings('notifications')`.
 * That page shows notifications only after the app has asked for them once. Until then the phone asks instead.
 */
export async function openSettings(permission: Permission) {
  const isUndecided = permission === 'notifications' && (await checkPermission(permission)) === PermissionStatus.UNDETERMINED;
  if (!isUndecided) return Linking.openSettings();
  await askPermission(permission);
  for (const tell of watchers) tell();
}

/** Calls back when the customer has answered here. Changes in the phone's settings are noticed when the app returns to the front. */
export function watchPermissions(onChange: () => void) {
  watchers.add(onChange);
  return () => void watchers.delete(onChange);
}
