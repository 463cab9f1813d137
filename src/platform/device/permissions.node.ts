import { type Permission, PermissionStatus } from '@/model/app/permission';

/** Lets a test set the phone's permissions and the customer's answers. */
export const fake = {
  statuses: { location: 'granted', notifications: 'granted', tracking: 'unavailable', camera: 'granted', photos: 'granted' } as Record<
    Permission,
    PermissionStatus
  >,
  answer: PermissionStatus.AUTHORIZED as PermissionStatus,
  openedSettings: [] as Permission[],
};

export const checkPermission = async (permission: Permission) => fake.statuses[permission];

export async function askPermission(permission: Permission) {
  if (fake.statuses[permission] === PermissionStatus.UNDETERMINED) fake.statuses[permission] = fake.answer;
  return fake.statuses[permission];
}

export const hasSettings = true;

export async function openSettings(permission: Permission) {
  fake.openedSettings.push(permission);
}

export const watchPermissions = (_onChange: () => void) => () => undefined;
