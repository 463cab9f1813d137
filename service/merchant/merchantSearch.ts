import Fuse from 'fuse.js';
import type { DishRecord } from '../../src/model/merchant/dish';
import { IMerchantAvailableType, type MerchantDoc } from '../../src/model/merchant/merchant';
import { markWords } from '../../src/utils/highlight';
import { perRecord } from '../../src/utils/perRecord';
import { fold } from '../../src/utils/text';
import { changeText, readAll } from '../language';
import { categoryWords } from '../seed/categories';
import { isTakenAt } from '../seed/coupons';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';
import { type Asked, toDoc } from './merchantDocs';

export type SearchQuery = {
  readonly target?: string;
  readonly keyword?: string;
  readonly type?: string | readonly string[];
  readonly page?: number;
  readonly isExact?: string;
  readonly isGroupMerchant?: string;
  readonly merchantIds?: string | readonly string[];
  readonly dishesLimit?: string;
  readonly sortBy?: string;
  readonly isOpen?: string;
  readonly hasPromotion?: string;
  readonly priceRange?: string | readonly string[];
  readonly categories?: string | readonly string[];
};

export type Found = {
  readonly merchant: ServiceMerchant;
  readonly doc: MerchantDoc;
  readonly relevance: number;
  readonly dishes: readonly DishRecord[];
  readonly branchCount?: number;
};

const DISHES_IN_LISTS = 3;

/** The merchants that deliver to the place in the request and match it, and the keyword that was used in the end. */
export function search(merchants: readonly ServiceMerchant[], query: SearchQuery, asked: Asked) {
  const { target, keyword, isExact, isGroupMerchant, merchantIds, dishesLimit = DISHES_IN_LISTS } = query;
  const near = merchants
    .filter(({ id }) => !merchantIds || merchantIds.includes(id))
    .map((merchant): Found => ({ merchant, doc: toDoc(merchant, asked), relevance: 0, dishes: merchantIds ? merchant.dishes : [] }))
    .filter(({ doc }) => doc.checkAvailability !== IMerchantAvailableType.MERCHANT_TOO_FAR);

  // For these targets the keyword is an id, not a text to search for.
  let searched = target === 'coupon' || target === 'subservice' ? undefined : keyword;
  let found = searched ? match(near, searched) : near;
  if (searched && found.length === 0 && isExact !== 'true') {
    searched = correct(merchants, searched);
    found = match(near, searched);
  }

  const wanted = filterAndSort(found, query);
  const docs = (isGroupMerchant === 'true' ? gatherBrands(wanted) : wanted).map(({ merchant, doc, dishes, branchCount }) => ({
    ...doc,
    ...(searched && { highlight: highlight(doc.name, searched) }),
    ...(branchCount && { merchantGroup: { merchantGroupId: merchant.groupId, total: branchCount } }),
    dishes: dishes.slice(0, Number(dishesLimit)).map((dish) => (searched ? { ...dish, highlight: highlight(dish.name, searched) } : dish)),
    totalDishes: dishes.length,
  }));
  return { docs, ...(searched && searched !== keyword && { keyword: searched }) };
}

/**
 * How well a text matches a keyword. Complete words count more than the beginning of a word,
 * and words next to each other more than separate ones: "phở tái" also finds "Phở bò tái".
 */
function getRelevance(text: string, keyword: string) {
  const padded = ` ${text} `;
  if (padded.includes(` ${keyword} `)) return 3;
  if (padded.includes(` ${keyword}`)) return 2;
  return keyword.split(/\s+/).every((word) => padded.includes(` ${word}`)) ? 1 : 0;
}

/** Searches names, cuisines and dishes. Typed accents count, unless nothing is found with them. */
function match(all: readonly Found[], keyword: string): readonly Found[] {
  const typed = keyword.trim().toLowerCase();
  const exact = typed === fold(typed) ? [] : matchAs((text) => text.toLowerCase());
  return exact.length > 0 ? exact : matchAs(fold);

  function matchAs(form: (text: string) => string) {
    const sought = form(typed);
    const rate = (text: string) => getRelevance(form(text).replace(',', ''), sought);
    return all.flatMap((one) => {
      const { name, cuisine, dishes } = one.merchant;
      const rated = dishes.map((dish) => ({ dish, relevance: Math.max(...readAll(dish.name).map(rate)) })).filter(({ relevance }) => relevance > 0);
      rated.sort((first, second) => second.relevance - first.relevance);
      const relevance = 3 * rate(name) + 2 * rate(cuisine) + (rated[0]?.relevance ?? 0);
      return relevance > 0 ? [{ ...one, relevance, dishes: rated.map(({ dish }) => dish) }] : [];
    });
  }
}

const byDistance = (one: Found, other: Found) => (one.doc.distance ?? 0) - (other.doc.distance ?? 0);
const isClosed = ({ doc }: Found) => Number(!doc.isAvailable);
const orders = {
  relevance: (one: Found, other: Found) => isClosed(one) - isClosed(other) || other.relevance - one.relevance || byDistance(one, other),
  distance: byDistance,
  rating: (one: Found, other: Found) => Number(other.doc.rating?.score ?? 0) - Number(one.doc.rating?.score ?? 0) || byDistance(one, other),
  orders: (one: Found, other: Found) => other.merchant.orderCount - one.merchant.orderCount,
};

/** Filters and sorts the merchants as requested. */
export const filterAndSort = (found: readonly Found[], query: SearchQuery) =>
  found.filter((one) => isWanted(one, query)).sort(orders[query.sortBy as keyof typeof orders] ?? orders.distance);

function isWanted({ merchant, doc }: Found, { target, keyword, isOpen, hasPromotion, priceRange, type, categories }: SearchQuery) {
  const average = merchant.dishes.reduce((sum, { price }) => sum + price, 0) / merchant.dishes.length;
  const isInRange = (range: string) => {
    const [from = 0, to] = range.split('-').map(Number);
    return average >= from && (!to || average < to);
  };
  return (
    (target !== 'coupon' || isTakenAt(keyword ?? '', merchant.id)) &&
    (isOpen !== 'true' || doc.isAvailable) &&
    (hasPromotion !== 'true' || doc.provideDiscount || doc.provideCoupon) &&
    (!type || type.includes(merchant.type)) &&
    (!categories || [categories].flat().some((id) => hasCuisine(merchant, categoryWords[id as keyof typeof categoryWords] ?? []))) &&
    (!priceRange || [priceRange].flat().some(isInRange))
  );
}

/** Whether a cuisine of the merchant begins with one of the words: "Mì" matches "Mì Quảng", but not "Bánh mì". */
export const hasCuisine = ({ cuisine }: ServiceMerchant, words: readonly string[]) =>
  cuisine.split(', ').some((kind) => words.some((word) => `${fold(kind)} `.startsWith(`${fold(word)} `)));

/** Keeps only the first branch of each brand. */
function gatherBrands(all: readonly Found[]) {
  const counts = new Map<string | undefined, number>();
  for (const { merchant } of all) counts.set(merchant.groupId, (counts.get(merchant.groupId) ?? 0) + 1);
  const isFirst = ({ merchant }: Found, index: number) =>
    !merchant.groupId || all.findIndex((one) => one.merchant.groupId === merchant.groupId) === index;
  return all.filter(isFirst).map((one) => (one.merchant.groupId ? { ...one, branchCount: counts.get(one.merchant.groupId) } : one));
}

/** Puts the words of the keyword between <em> and </em>, ignoring accents. */
const highlight = (name: string, keyword: string) => ({
  name: [
    changeText(name, (text) =>
      markWords(text, keyword.trim().split(/\s+/))
        .map((part) => (part.isMarked ? `<em>${part.text}</em>` : part.text))
        .join(''),
    ),
  ],
});

const getWords = perRecord(({ name, cuisine, dishes, groupId }: ServiceMerchant) =>
  [...(groupId ? [] : [name]), ...cuisine.split(', '), ...dishes.flatMap((dish) => readAll(dish.name))].map((word) => ({ word, folded: fold(word) })),
);

/** The words for suggestions: merchants, cuisines and dishes, each once. */
const getVocabulary = perRecord((merchants: readonly ServiceMerchant[]) => [
  ...new Map(merchants.flatMap(getWords).map((entry) => [entry.word, entry] as const)).values(),
]);

/** Suggestions that begin with the typed text, shortest first; if there are none, corrected ones. */
export function suggest(merchants: readonly ServiceMerchant[], prefix: string) {
  const keyword = fold(prefix.trim());
  const fitting = findFitting(merchants, keyword);
  if (fitting.length === 0 && keyword.length > 2) return findAlike(merchants, keyword).slice(0, 5);
  return fitting.slice(0, 10);
}

function findFitting(merchants: readonly ServiceMerchant[], keyword: string) {
  return getVocabulary(merchants)
    .map(({ word, folded }) => ({ word, isStart: folded.startsWith(keyword), relevance: getRelevance(folded, keyword) }))
    .filter(({ relevance }) => relevance > 0)
    .sort((one, other) => Number(other.isStart) - Number(one.isStart) || one.word.length - other.word.length)
    .map(({ word }) => word);
}

/** The most similar known word, or the typed one if there is none. */
function correct(merchants: readonly ServiceMerchant[], typed: string) {
  return findAlike(merchants, fold(typed.trim()))[0]?.toLowerCase() ?? typed;
}

/** A longer text is no misspelt name, and comparing it would keep everybody else waiting. */
const LONGEST_NAME = 60;

/** Known words with a similar spelling: first those with two letters in another order ("bnu bo"), then the most similar ones. */
function findAlike(merchants: readonly ServiceMerchant[], keyword: string) {
  if (keyword.length > LONGEST_NAME) return [];
  const swapped = [...keyword.slice(1)].map((letter, index) => keyword.slice(0, index) + letter + keyword[index] + keyword.slice(index + 2));
  const similar = new Fuse(getVocabulary(merchants), { keys: ['folded'], threshold: 0.4 }).search(keyword).map(({ item }) => item.word);
  return [...new Set([...swapped.flatMap((one) => findFitting(merchants, one)), ...similar])];
}
