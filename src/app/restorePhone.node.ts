import { lastRoutes } from '@/navigation/NavigationService';
import { apiHostConfig } from '@/platform/apiHost';
import { build } from '@/platform/build';
import { fake as appState } from '@/platform/device/appState';
import { fake as links } from '@/platform/device/links';
import { fake as locale } from '@/platform/device/locale';
import { fake as permissions } from '@/platform/device/permissions';
import { fake as pushes } from '@/platform/device/push';
import { fake as shares } from '@/platform/device/share';
import { fake as sounds } from '@/platform/device/sound';
import { fake as updates } from '@/platform/device/updates';
import { fake as picker } from '@/platform/files/pickMedia';
import { fake as photos } from '@/platform/files/rewritePhoto';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as dialogs } from '@/platform/messages/dialog';
import { fake as toasts } from '@/platform/messages/toast';
import { fake as network } from '@/platform/network/network';
import { fake as location } from '@/platform/place/location';
import { fake as backButton } from '@/platform/screen/backButton';
import { fake as splash } from '@/platform/screen/splash';
import { fake as statusBar } from '@/platform/screen/statusBar';
import { fake as pageStorage } from '@/platform/storage/pageStorage';
import { fake as runStorage } from '@/platform/storage/runStorage';
import { fake as secureStore } from '@/platform/storage/secureStore';
import { fake as storage } from '@/platform/storage/storage';
import { braze } from '@/platform/vendors/analytics';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { fake as crashReports } from '@/platform/vendors/crashReports';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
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
  lastRoutes,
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
