import type { DishRecord } from '@/model/merchant/dish';
import { IMerchantType, type MerchantDoc } from '@/model/merchant/merchant';
import type { Page } from '@/model/page';
import { reduceSpace } from '@/utils/text';

type DishEntry = DishRecord & { readonly merchantId?: string };

export type CollectionEntry = MerchantDoc | DishEntry;

export type CollectionInfo = {
  readonly id?: string | null;
  readonly name?: string;
  readonly description?: string;
  readonly longDescription?: string;
  readonly imageUrl?: string;
  /** Whether the flash sale is running, if the list belongs to one. */
  readonly isInPromoTime?: boolean;
};

/** A list of merchants or dishes under a name, as the service sends it. Page numbers may come as texts. */
export type CollectionAnswer = CollectionInfo & {
  readonly merchants?: readonly MerchantDoc[] | null;
  readonly dishes?: readonly DishEntry[] | null;
  readonly paging?: { readonly page?: number | string; readonly pages?: number | string };
};

/** A page of a collection in the app's form. */
export type CollectionPage = Page<CollectionEntry> & { readonly info: CollectionInfo };

/** Dishes are used only if there are no merchants. */
export function toCollectionPage(answer: CollectionAnswer | null): CollectionPage {
  const { merchants, dishes, paging, name, description, longDescription, ...info } = answer ?? {};
  const docs = merchants?.length ? merchants : (dishes ?? []);
  return {
    docs,
    page: Number(paging?.page || 1),
    pages: Number(paging?.pages || 1),
    total: docs.length,
    info: { ...info, name: reduceSpace(name), description: reduceSpace(description), longDescription: reduceSpace(longDescription) },
  };
}

export const isMerchant = (entry: CollectionEntry): entry is MerchantDoc =>
  ('type' in entry && entry.type === IMerchantType.MERCHANT) || 'openingHours' in entry;

/** The merchant of a dish, from the entry or from its link ("merchants/<id>/dishes/<id>"). */
export function getMerchantIdOfDish({ merchantId, link = '' }: DishEntry) {
  if (merchantId) return merchantId;
  const segments = link.split(/[/?#]/);
  const place = segments.indexOf('merchants');
  return place < 0 ? '' : (segments[place + 1] ?? '');
}
