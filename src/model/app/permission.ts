/** What an app may use only with the customer's permission. */
export type Permission = 'location' | 'notifications' | 'tracking' | 'camera' | 'photos';

/** The phone's answers, by the app's names: with UNDETERMINED the app may still ask, with DENIED it can't. */
export const PermissionStatus = {
  UNAVAILABLE: 'unavailable',
  UNDETERMINED: 'denied',
  AUTHORIZED: 'granted',
  DENIED: 'blocked',
  LIMITED: 'limited',
} as const;

export type PermissionStatus = (typeof PermissionStatus)[keyof typeof PermissionStatus];
