import { askVendor } from '@/platform/vendors/askVendor';

/** Which of these apps are installed. Only native code could tell, and the app has none of its own: in development the local service answers. */
export const findInstalledApps = (packages: readonly string[]) => askVendor<readonly string[]>('installed-apps', packages);
