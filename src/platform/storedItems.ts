import { captureException } from '@/platform/vendors/crashReports';
import { readText, removeTexts, writeText } from './storage';

/** The single values that the device keeps, by key. All else that survives a restart belongs to the store. */
type StoredItems = {
  /** The VIP welcome has been shown for the present VIP status. */
  readonly isWelcomeVizaRir: { readonly result: boolean };
  readonly multiBasketsTooltipCount: number;
  /** Orders whose dishes were recommended, until they have succeeded. */
  readonly orderHasRecommendedDishes: readonly {
    readonly orderId: string;
    readonly recommendedDishesIds: readonly string[];
    readonly recommendedDishesSelectedIds: readonly string[];
  }[];
  /** Save the card that is used next: an international one, a domestic one. */
  readonly cardSaveChecked: boolean;
  readonly dcCardSaveChecked: boolean;

  /** The remote configuration as it was last read. */
  readonly remoteValues: { readonly at: number; readonly values: Readonly<Record<string, string>> };

  /** What a developer has set. */
  readonly apiHost: string;
  readonly apiVersion: string;
  readonly webViewUrl: string;
  readonly isEnableNetworkLogger: 'true';

  /** From versions that had no store to keep them in. */
  readonly hiddenOnboarding: boolean;
  readonly paymentMethod: string;
  readonly paymentCard: object;
  readonly configs: object;
  readonly recentlyAddresses: readonly object[];
  readonly address: object;
  readonly user: object;
};

export type ItemKey = keyof StoredItems;

/** Never fails: what can't be stored is reported, and the app goes on. */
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
