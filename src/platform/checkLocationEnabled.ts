import { PermissionStatus } from '@/model/app/permission';
import { checkPermission } from './permissions';

/** Whether the app can find out where the customer is: allowed, and switched on. */
export const checkLocationEnabled = () =>
  checkPermission('location').then(
    (status) => status === PermissionStatus.AUTHORIZED,
    () => false,
  );
