import { toRemoteConfigs } from '@/model/app/remoteConfigs';
import { build } from '@/platform/build';
import { GROUP_ORDER_PICTURE_URL } from '@/platform/pages';
import { getItem, setItem } from '@/platform/storage/storedItems';
import { TIME_HOUR_IN_MS, TIME_MIN_IN_MS } from '@/utils/time';
import { setEnableIgnoreAnonymousBrazeEvents, setShouldLogBrazeNavigationEvents, setUserProperties } from './analytics';
import { askVendor } from './askVendor';

type Values = Readonly<Record<string, string>>;

const GOOD_FOR = build.environment === 'development' ? TIME_MIN_IN_MS : 12 * TIME_HOUR_IN_MS;

/** Stored values are used for a while, unless fresh ones are requested. */
async function fetchValues(isFresh: boolean): Promise<Values> {
  const held = await getItem('remoteValues');
  if (held && !isFresh && Date.now() - held.at < GOOD_FOR) return held.values;
  const values = await askVendor<Values>('remote-values');
  await setItem('remoteValues', { at: Date.now(), values });
  return values;
}

/** Loads the remote configuration. Two of its values are for analytics and aren't returned. */
export async function fetchRemoteConfigs({ isFresh = false } = {}) {
  const { enableIgnoreAnonymousBrazeEvents, brazeEventNavigation, ...values } = await fetchValues(isFresh);
  if (enableIgnoreAnonymousBrazeEvents !== undefined) setEnableIgnoreAnonymousBrazeEvents(enableIgnoreAnonymousBrazeEvents === 'true');
  if (brazeEventNavigation !== undefined) setShouldLogBrazeNavigationEvents(brazeEventNavigation === 'true');
  const configs = toRemoteConfigs(values);
  if (configs.abTests) setUserProperties(configs.abTests);
  return { groupOrderDefaultThumbnail: GROUP_ORDER_PICTURE_URL, ...configs };
}
