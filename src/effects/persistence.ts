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
        if (stored[name]) state[name] = repair(fromPersist({} as never), fromPersist(stored[name] as never));
      } catch (error) {
        captureException(error);
      }
    }
    return state;
  }

  /** Writes what has changed, at most once in three seconds, and at once when the app leaves the foreground or the customer signs in or out. */
  function follow(store: Store<RootState>) {
    const read = (): StoredSlices => ({ ...store.getState() });
    let written = read();
    let customerId = findOwner(written);
    let writing = Promise.resolve();
    let timer: ReturnType<typeof setTimeout> | undefined;

    const findChanged = (state: StoredSlices, before: StoredSlices) => Object.keys(forms).filter((name) => state[name] !== before[name]);

    /** Each write reads what is stored first, so it waits for the one before. */
    function flush() {
      clearTimeout(timer);
      timer = undefined;
      const before = written;
      const state = read();
      if (findChanged(state, before).length === 0) return;
      written = state;
      writing = writing
        .then(() => writeOver(state, before))
        .catch((error) => {
          written = before;
          captureException(error);
        });
    }

    /**
     * Another tab may have stored other slices of the same customer since, which are kept. What somebody else has stored is replaced as a whole,
     * but only by a sign-in, or by the end of that customer's session: otherwise this tab no longer shows who is signed in.
     */
    async function writeOver(state: StoredSlices, before: StoredSlices) {
      const held = await readStored().catch((): StoredSlices => ({}));
      const [heldId, lastId, ownId] = [held, before, state].map(findOwner);
      const isSame = heldId === ownId;
      const mayReplace = ownId !== lastId && (ownId !== undefined || heldId === lastId);
      if (!isSame && !mayReplace) return;
      const changed = findChanged(state, isSame ? before : {}).map((name) => [name, forms[name]?.toPersist(state[name] as never)]);
      await write({ ...(isSame && held), ...Object.fromEntries(changed) });
    }

    const unsubscribe = store.subscribe(() => {
      const { user } = store.getState().auth;
      if (user?.id !== customerId) {
        customerId = user?.id;
        flush();
      } else if (!timer && findChanged(read(), written).length > 0) timer = setTimeout(flush, THROTTLE);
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

  return { restore, follow };
}

/** What is stored can be damaged, or come from a later version of the app: fields of another kind keep their initial value. */
function repair<Value>(initial: Value, restored: Value): Value {
  if (initial == null) return restored ?? initial;
  if (kindOf(restored) !== kindOf(initial)) return initial;
  if (kindOf(initial) !== 'record') return restored;
  const fields = Object.entries(initial).map(([name, value]) => [name, repair(value, restored[name as keyof Value])]);
  return { ...restored, ...Object.fromEntries(fields) };
}

const kindOf = (value: unknown) => {
  if (value === null || typeof value !== 'object') return typeof value;
  return Array.isArray(value) ? 'list' : 'record';
};

/** The customer to whom the slices belong, in the store or on the device. */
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

async function migrate({ version = 0, slices = {} }: Partial<Stored>) {
  if (version >= VERSION) return slices;
  const migrated = version < 1 ? await migrateToVersion1(slices) : slices;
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
