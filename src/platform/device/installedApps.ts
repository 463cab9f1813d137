import { CommonError } from '@/model/errors';
import { askVendor } from '@/platform/vendors/askVendor';
import { inTime } from '@/utils/inTime';

/** A sign-up waits for the answer, in milliseconds. */
const LONGEST_WAIT = 3000;

/** Which of these apps are installed. Only native code could tell, and the app has none of its own: in development the local service answers. */
export const findInstalledApps = (packages: readonly string[]) =>
  inTime(askVendor<readonly string[]>('installed-apps', packages), LONGEST_WAIT, CommonError.REQUEST_TIMEOUT);
