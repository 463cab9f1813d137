import { PermissionStatus } from '@/model/app/permission';
import { checkPermission } from '@/platform/device/permissions';

/** Whether the app may ask for the position and location services are on. */
export const checkLocationEnabled = () =>
  checkPermission('location').then(
    (status) => status === PermissionStatus.AUTHORIZED,
    () => false,
  );
