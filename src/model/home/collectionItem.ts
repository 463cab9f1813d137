import type { DishRecord } from '@/model/merchant/dish';
import type { MerchantDoc } from '@/model/merchant/merchant';

/** A merchant of a collection or, in the in-house store, a dish. */
export type CollectionItem = Pick<MerchantDoc, 'id' | 'name'> &
  Partial<Omit<MerchantDoc, 'id' | 'name'>> &
  Partial<Pick<DishRecord, 'price' | 'originalPrice' | 'isSoldOut' | 'isDiscounted' | 'discountType' | 'discountValue'>> & {
    /** Some lists use this name for the price before a discount. */
    readonly originPrice?: number;
    /** Promotions that a dish of the in-house store takes part in. */
    readonly itemInPromotes?: readonly unknown[];
  };

const isCheaper = ({ price = Number.NaN, originPrice, originalPrice = 0 }: CollectionItem) => price < (originPrice || originalPrice);

/** The available items, marked if they are discounted. Sold-out items come last. */
export const getCollectionItems = (items: readonly (CollectionItem | null)[]) =>
  items
    .flatMap((item) => (item?.isAvailable ? [{ ...item, isDiscounted: item.isDiscounted ?? isCheaper(item) }] : []))
    .sort((one, other) => Number(one.isSoldOut ?? false) - Number(other.isSoldOut ?? false));
