import { captureException } from '@/platform/vendors/crashReports';
import { readText, removeTexts, writeText } from './storage';

/** The single values that are stored on the device, by key. Slices of the store are stored by `persistence`. */
type StoredItems = {
  /** The VIP welcome was shown for the current VIP status. */
  readonly isWelcomeVizaRir: { readonly result: boolean };
  readonly multiBasketsTooltipCount: number;
  /** Orders with recommended dishes, until they have succeeded. */
  readonly orderHasRecommendedDishes: readonly {
    readonly orderId: string;
    readonly recommendedDishesIds: readonly string[];
    readonly recommendedDishesSelectedIds: readonly string[];
  }[];
  /** Whether the next new card is saved: an international one, a domestic one. */
  readonly cardSaveChecked: boolean;
  readonly dcCardSaveChecked: boolean;

  /** The notification that has started the app. */
  readonly openedPush: string;

  /** The remote configuration, and when it was loaded. */
  readonly remoteValues: { readonly at: number; readonly values: Readonly<Record<string, string>> };

  /** Set by a developer. */
  readonly apiHost: string;
  readonly apiVersion: string;
  readonly webViewUrl: string;
  readonly isEnableNetworkLogger: 'true';

  /** From old versions, which stored these outside the store. */
  readonly hiddenOnboarding: boolean;
  readonly paymentMethod: string;
  readonly paymentCard: object;
  readonly configs: object;
  readonly recentlyAddresses: readonly object[];
  readonly address: object;
  readonly user: object;
};

export type ItemKey = keyof StoredItems;

/** Never throws: a value that can't be stored is reported. */
export async function setItem<Key extends ItemKey>(key: Key, value: StoredItems[Key]) {
  await writeText(key, JSON.stringify(value)).catch(captureException);
}

/** Null when nothing is stored, undefined when it can't be read. */
export async function getItem<Key extends ItemKey>(key: Key) {
  try {
    return JSON.parse((await readText(key)) ?? 'null') as StoredItems[Key] | null;
  } catch (error) {
    captureException(error);
  }
}

export async function removeItems(keys: readonly ItemKey[]) {
  await removeTexts(keys).catch(captureException);
}
