/** What the phone lets an app do only when the customer agrees. */
export type Permission = 'location' | 'notifications' | 'tracking' | 'camera' | 'photos';

/** The answers of the phone's permission service, under the app's names: UNDETERMINED may still be asked, DENIED no longer. */
export const PermissionStatus = {
  UNAVAILABLE: 'unavailable',
  UNDETERMINED: 'denied',
  AUTHORIZED: 'granted',
  DENIED: 'blocked',
  LIMITED: 'limited',
} as const;

export type PermissionStatus = (typeof PermissionStatus)[keyof typeof PermissionStatus];
