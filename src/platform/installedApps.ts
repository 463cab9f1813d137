import { askVendor } from './askVendor';
import { build } from './build';

/**
 * Which of these apps are installed on the phone. Android tells only a native module of the app's own;
 * until a build has one, the local service says what is installed.
 */
export const findInstalledApps = (packages: readonly string[]) =>
  build.environment === 'development' ? askVendor<readonly string[]>('installed-apps', packages) : Promise.resolve([]);
