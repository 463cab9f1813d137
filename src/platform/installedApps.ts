import { askVendor } from '@/platform/vendors/askVendor';

/** Which of these apps are installed. On Android only native code can tell; until the app has that, the local service answers. */
export const findInstalledApps = (packages: readonly string[]) => askVendor<readonly string[]>('installed-apps', packages);
