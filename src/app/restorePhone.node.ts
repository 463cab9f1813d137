import { known as knownRoutes } from '@/navigation/NavigationService';
import { fake as alerts } from '@/platform/alert';
import { apiHostConfig } from '@/platform/apiHost';
import { fake as appState } from '@/platform/appState';
import { fake as backButton } from '@/platform/backButton';
import { build } from '@/platform/build';
import { fake as dialogs } from '@/platform/dialog';
import { fake as links } from '@/platform/links';
import { fake as locale } from '@/platform/locale';
import { fake as location } from '@/platform/location';
import { fake as network } from '@/platform/network';
import { fake as pageStorage } from '@/platform/pageStorage';
import { fake as permissions } from '@/platform/permissions';
import { fake as picker } from '@/platform/pickMedia';
import { fake as pushes } from '@/platform/push';
import { fake as photos } from '@/platform/rewritePhoto';
import { fake as runStorage } from '@/platform/runStorage';
import { fake as secureStore } from '@/platform/secureStore';
import { fake as shares } from '@/platform/share';
import { fake as sounds } from '@/platform/sound';
import { fake as splash } from '@/platform/splash';
import { fake as statusBar } from '@/platform/statusBar';
import { fake as storage } from '@/platform/storage';
import { fake as toasts } from '@/platform/toast';
import { fake as updates } from '@/platform/updates';
import { fake as vendorEvents } from '@/platform/vendorEvents';
import { braze } from '@/platform/vendors/analytics';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { fake as crashReports } from '@/platform/vendors/crashReports';
import { fake as walletApps } from '@/platform/vendors/walletApps';

function copy(value: unknown) {
  if (Array.isArray(value)) return [...value];
  if (value instanceof Map) return new Map(value);
  if (value instanceof Set) return new Set(value);
  return typeof value === 'object' && value !== null ? { ...value } : value;
}
const copyFields = (record: object) => Object.fromEntries(Object.entries(record).map(([name, value]) => [name, copy(value)]));

/** The fakes through which tests steer the phone, and the state that the app keeps outside its store. */
const records = [
  alerts,
  apiHostConfig,
  appState,
  backButton,
  braze,
  build,
  crashReports,
  dialogs,
  knownRoutes,
  links,
  locale,
  location,
  network,
  vendorEvents,
  pageStorage,
  permissions,
  photos,
  picker,
  pushes,
  runStorage,
  secureStore,
  shares,
  sounds,
  splash,
  statusBar,
  storage,
  toasts,
  updates,
  vendors,
  walletApps,
].map((record) => ({ record, start: copyFields(record) }));

/** Test files share loaded modules, so each test starts with the phone as it was at first. */
export function restorePhone() {
  for (const { record, start } of records) Object.assign(record, copyFields(start));
}
