import { askVendor } from '@/platform/vendors/askVendor';

/** Which of these apps are installed. Android tells only native code of the app's own; until a build has it, the local service says. */
export const findInstalledApps = (packages: readonly string[]) => askVendor<readonly string[]>('installed-apps', packages);
