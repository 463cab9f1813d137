import type { Store } from '@reduxjs/toolkit';
import { PaymentMethodTypes } from '@/model/payment/method';
import { onAppStateChange } from '@/platform/appState';
import { captureException } from '@/platform/crashReports';
import { getItem, removeItems } from '@/platform/items';
import { readText, writeText } from '@/platform/storage';
import type { RootState } from '@/store';
import * as auth from '@/store/account/auth';
import * as address from '@/store/address/address';
import * as addressScreen from '@/store/address/addressScreen';
import * as appScreen from '@/store/app/appScreen';
import * as contentCard from '@/store/app/contentCard';
import * as guideStatus from '@/store/app/guideStatus';
import * as merchantSearchState from '@/store/search/merchantSearchState';

type Form<Slice, Loaded = Slice> = { readonly toPersist: (slice: Slice) => object; readonly fromPersist: (stored: never) => Loaded };

/** The slices that survive a restart; each one's file says in which form. */
const persisted = { auth, guideStatus, appScreen, addressScreen, address, contentCard, merchantSearchState } satisfies {
  readonly [Key in keyof RootState]?: Form<RootState[Key]>;
};

const forms = Object.entries<Form<never, object>>(persisted) as [keyof typeof persisted, Form<never, object>][];

const KEY = 'root';
const VERSION = 1;
const THROTTLE = 3000;

type StoredSlices = Readonly<Record<string, object | undefined>>;
type Stored = { readonly version: number; readonly slices: StoredSlices };

/** What the last run has left; the other slices begin anew. */
export async function loadState(): Promise<Partial<RootState>> {
  try {
    const text = await readText(KEY);
    return text === null ? {} : fromStored(await migrate(JSON.parse(text)));
  } catch (error) {
    captureException(error);
    return {};
  }
}

function fromStored(slices: StoredSlices) {
  const state: Record<string, unknown> = {};
  for (const [key, { fromPersist }] of forms) {
    try {
      if (slices[key]) state[key] = fromPersist(slices[key] as never);
    } catch (error) {
      captureException(error);
    }
  }
  return state;
}

/** Writes what has changed, at most once in three seconds, and at once when the app leaves the foreground. */
export function persistStore(store: Store<RootState>) {
  let written = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const hasChanged = () => forms.some(([key]) => store.getState()[key] !== written[key]);

  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (!hasChanged()) return;
    const state = store.getState();
    written = state;
    await write(Object.fromEntries(forms.map(([key, { toPersist }]) => [key, toPersist(state[key] as never)]))).catch(captureException);
  }

  const unsubscribe = store.subscribe(() => {
    if (!timer && hasChanged()) timer = setTimeout(flush, THROTTLE);
  });
  const stopListening = onAppStateChange((state) => {
    if (state !== 'active') flush();
  });
  return () => {
    clearTimeout(timer);
    unsubscribe();
    stopListening();
  };
}

async function write(slices: StoredSlices) {
  await writeText(KEY, JSON.stringify({ version: VERSION, slices } satisfies Stored));
}

/** Versions before the first kept each of these under a key of its own. */
const oldKeys = [
  'hiddenOnboarding',
  'paymentMethod',
  'paymentCard',
  'cardSaveChecked',
  'dcCardSaveChecked',
  'configs',
  'recentlyAddresses',
  'address',
  'user',
] as const;

async function migrate({ version, slices }: Stored) {
  if (version >= VERSION) return slices;
  const migrated = await migrateToVersion1(slices);
  await write(migrated).then(() => removeItems(oldKeys), captureException);
  return migrated;
}

async function migrateToVersion1(slices: StoredSlices): Promise<StoredSlices> {
  const old = Object.fromEntries(await Promise.all(oldKeys.map(async (key) => [key, await getItem(key)] as const)));
  const isSaved = (checked: unknown) => checked === null || checked;
  return {
    ...slices,
    auth: { ...slices.auth, user: old.user },
    appScreen: {
      ...slices.appScreen,
      hiddenOnboarding: Boolean(old.hiddenOnboarding),
      paymentMethod: old.paymentMethod || PaymentMethodTypes.CASH,
      paymentCard: old.paymentCard,
      configs: old.configs,
    },
    addressScreen: { ...slices.addressScreen, localStorageAddresses: old.recentlyAddresses },
    address: { ...slices.address, ...(old.address as object) },
    payment: { ...slices.payment, icCardSaveChecked: isSaved(old.cardSaveChecked), dcCardSaveChecked: isSaved(old.dcCardSaveChecked) },
  };
}
