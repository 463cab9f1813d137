import type { DishRecord } from '@/model/merchant/dish';
import type { MerchantDoc } from '@/model/merchant/merchant';

type Place = {
  /** The number of the result among merchants and dishes, for analytics. */
  readonly logIndex: number;
};

export type SearchRow =
  | { readonly type: 'ads' }
  | { readonly type: 'correction'; readonly suggestionKeyword: string }
  | { readonly type: 'count'; readonly count: number }
  | { readonly type: 'empty' }
  | ({ readonly type: 'merchant'; readonly merchant: MerchantDoc; readonly isFirst: boolean } & Place)
  | ({ readonly type: 'dish'; readonly merchant: MerchantDoc; readonly dish: DishRecord } & Place)
  | { readonly type: 'moreDishes'; readonly merchant: MerchantDoc; readonly count: number }
  | { readonly type: 'branches'; readonly merchant: MerchantDoc; readonly merchantGroupId: string; readonly count: number };

type Results = {
  readonly keyword: string;
  readonly merchants: readonly MerchantDoc[];
  readonly resultCount: number;
  readonly suggestionKeyword?: string;
  /** Adds a summary row at the top. */
  readonly isHeaded: boolean;
  readonly hasAds: boolean;
  /** The in-house store lists only dishes, because all are its own. */
  readonly isKessaMarket: boolean;
};

export function createSearchRows({ keyword, merchants, resultCount, suggestionKeyword, isHeaded, hasAds, isKessaMarket }: Results) {
  const rows: SearchRow[] = [];
  const isCorrected = suggestionKeyword && keyword && suggestionKeyword !== keyword;
  if (isHeaded && hasAds && merchants.length > 0) rows.push({ type: 'ads' });
  if (isHeaded && isCorrected) rows.push({ type: 'correction', suggestionKeyword });
  if (isHeaded && !isKessaMarket) rows.push({ type: 'count', count: resultCount });
  if (merchants.length === 0) rows.push({ type: 'empty' });

  let logIndex = 0;
  for (const merchant of merchants) {
    const { dishes = [], totalDishes = 0, merchantGroup, isSponsored } = merchant;
    if (!isKessaMarket) {
      rows.push({ type: 'merchant', merchant, isFirst: merchant === merchants[0], logIndex });
      logIndex += 1;
    }
    if (!isSponsored) rows.push(...dishes.map((dish, index) => ({ type: 'dish', merchant, dish, logIndex: logIndex + index }) as const));
    logIndex += dishes.length;
    if (totalDishes > dishes.length) rows.push({ type: 'moreDishes', merchant, count: totalDishes - dishes.length });
    if (merchantGroup?.merchantGroupId) {
      rows.push({ type: 'branches', merchant, merchantGroupId: merchantGroup.merchantGroupId, count: merchantGroup.total });
    }
  }
  return rows;
}

export function getSearchRowKey(row: SearchRow) {
  if (row.type === 'dish') return `dish ${row.merchant.id} ${row.dish.id}`;
  return 'merchant' in row ? `${row.type} ${row.merchant.id}` : row.type;
}
