import type { Store } from '@reduxjs/toolkit';
import { PaymentMethodTypes } from '@/model/payment/method';
import { onAppStateChange } from '@/platform/device/appState';
import { readText, writeText } from '@/platform/storage/storage';
import { getItem, removeItems } from '@/platform/storage/storedItems';
import { captureException } from '@/platform/vendors/crashReports';
import type { RootState } from '@/store';

/** How a slice is stored on the device, and how it is restored. */
type Form = { readonly toPersist: (slice: never) => object; readonly fromPersist: (stored: never) => object };
export type Forms = Readonly<Record<string, Form>>;

const KEY = 'root';
const VERSION = 1;
const THROTTLE = 3000;

type StoredSlices = Readonly<Record<string, object | undefined>>;
type Stored = { readonly version: number; readonly slices: StoredSlices };

/** Reads what the last run has stored on the device, and stores the changes of this one. */
export async function openPersistence() {
  const stored = await readStored().catch((error) => {
    captureException(error);
    return {} as StoredSlices;
  });
  const forms: Record<string, Form> = {};

  /** Returns the stored slices of these forms; those without stored data start from their initial state. From now on their changes are stored too. */
  function restore(added: Forms): Partial<RootState> {
    Object.assign(forms, added);
    const state: Record<string, object> = {};
    for (const [name, { fromPersist }] of Object.entries(added)) {
      try {
        if (stored[name]) state[name] = fromPersist(stored[name] as never);
      } catch (error) {
        captureException(error);
      }
    }
    return state;
  }

  /** Writes what has changed, at most once in three seconds, and at once when the app leaves the foreground. */
  function follow(store: Store<RootState>) {
    const read = (): Readonly<Record<string, unknown>> => ({ ...store.getState() });
    let written = read();
    let owner = findOwner(stored);
    let timer: ReturnType<typeof setTimeout> | undefined;
    const findChanged = () => {
      const state = read();
      return Object.keys(forms).filter((name) => state[name] !== written[name]);
    };

    async function flush() {
      clearTimeout(timer);
      timer = undefined;
      const before = written;
      const state = read();
      const changed = findChanged().map((name) => [name, forms[name]?.toPersist(state[name] as never)]);
      written = state;
      if (changed.length === 0) return;
      try {
        await writeOver(Object.fromEntries(changed));
      } catch (error) {
        written = before;
        captureException(error);
      }
    }

    /** Another tab may have stored other slices since, which are kept. If another customer has signed in there, nothing of this one is stored. */
    async function writeOver(changed: StoredSlices) {
      const held = await readStored().catch((): StoredSlices => ({}));
      const own = store.getState().auth.user?.id;
      if (findOwner(held) !== owner && (!own || own === owner)) return;
      const slices = { ...held, ...changed };
      await write(slices);
      owner = findOwner(slices);
    }

    const unsubscribe = store.subscribe(() => {
      if (!timer && findChanged().length > 0) timer = setTimeout(flush, THROTTLE);
    });
    const stopListening = onAppStateChange((state) => {
      if (state !== 'active') void flush();
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
      stopListening();
    };
  }

  return { restore, follow };
}

/** The customer to whom the stored data belongs. */
const findOwner = ({ auth }: StoredSlices) => (auth as { readonly user?: { readonly id?: string } | null } | undefined)?.user?.id;

async function readStored(): Promise<StoredSlices> {
  const text = await readText(KEY);
  return text === null ? {} : migrate(JSON.parse(text));
}

async function write(slices: StoredSlices) {
  await writeText(KEY, JSON.stringify({ version: VERSION, slices } satisfies Stored));
}

/** Before version 1 each of these was stored under a key of its own. */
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
