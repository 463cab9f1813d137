import type { FastifyRequest } from 'fastify';
import type { MerchantPromoTier } from '../../src/model/merchant/merchant';
import { perRecord } from '../../src/utils/perRecord';
import { findCaller, requireOwner } from '../account/account';
import { readPosition } from '../address/distance';
import { type Area, defineArea } from '../area';
import { getMerchantCoupons } from '../coupon/coupon';
import { type InLanguage, inLanguage, translateFor } from '../language';
import { toPage } from '../page';
import { refuse } from '../refuse';
import { countReviews } from '../review/reviewRecords';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';
import { seedMerchants } from '../seed/merchants/seedMerchants';
import { type Asked, describe, toDoc, toDocs } from './merchantDocs';
import { type SearchQuery, search, suggest } from './merchantSearch';

type MerchantState = {
  readonly merchants: readonly ServiceMerchant[];
  /** Merchant ids by customer, the newest favourite first. */
  readonly favorites: Map<string, readonly string[]>;
  isOpenDayAndNight: boolean;
  refusesFavorites: boolean;
};

type One = { Params: { merchantId: string } };
type Paged = { Querystring: { page?: number } };

/** Merchants, their menus and the customers' favourites. */
export const merchant: Area<MerchantState> = defineArea({
  name: 'merchant',

  seed() {
    const merchants = seedMerchants();
    const favorites = new Map([
      ['lan', ['pho-hai-ba', 'tra-sua-may', 'com-tam-co-ut']],
      ['minh', merchants.slice(0, 23).map(({ id }) => id)],
    ]);
    return { merchants, favorites, isOpenDayAndNight: false, refusesFavorites: false };
  },

  routes(api) {
    api.get<{ Querystring: SearchQuery }>('/stores/search', (request) => {
      const { docs, ...corrected } = search(getSearched(request.query), request.query, readAsked(request));
      return translateFor(request, { ...toPage(docs, request.query.page), ...corrected });
    });

    api.get<One>('/stores/:merchantId', (request) => {
      const found = getMerchant(request.params.merchantId);
      const { hours, moment, orderCount, groupId, ...record } = found;
      const callerId = findCaller(request)?.id;
      const isFavorite = getFavorites(callerId).includes(found.id);
      const coupons = { items: getMerchantCoupons(found, callerId) };
      const now = describe(found, readAsked(request));
      // The dishes of a closed merchant can't be ordered.
      const dishes = now.isAvailable ? record.dishes : record.dishes.map((dish) => ({ ...dish, isAvailable: false }));
      return translateFor(request, { ...record, ...now, ...countReviews(found), dishes, isFavorite, coupons });
    });

    api.get<One>('/stores/:merchantId/upsell', (request) => translateFor(request, getPromoTiers(getMerchant(request.params.merchantId))));

    api.get<{ Querystring: { prefix?: string; type?: string } }>('/search/merchants/auto-complete', (request) => ({
      suggestion: suggest(translateAll(request, getMerchants(request.query.type)), request.query.prefix ?? ''),
    }));

    api.get<One & { Querystring: { limit?: string } }>('/search/merchants/:merchantId/recommended', (request) => {
      const { id, cuisine, groupId } = getMerchant(request.params.merchantId);
      const others = getMerchants().filter((other) => other.id !== id && !(groupId && other.groupId === groupId));
      const { docs: near } = search(others, { isOpen: 'true', isGroupMerchant: 'true' }, readAsked(request));
      const alike = near.filter((other) => other.cuisine.split(', ').some((word) => cuisine.includes(word)));
      return translateFor(request, [...alike, ...near.filter((other) => !alike.includes(other))].slice(0, Number(request.query.limit ?? 15)));
    });

    api.get<{ Params: { groupId: string } } & Paged>('/store-groups/:groupId/merchants', (request) => {
      const branches = merchant.state.merchants.filter(({ groupId }) => groupId === request.params.groupId);
      if (branches.length === 0) refuse(404, inLanguage('Thương hiệu này không còn nữa.', 'This brand isn’t there any more.'));
      return translateFor(request, toPage(toDocs(branches, readAsked(request)), request.query.page, 20));
    });

    api.get<Paged>('/users/:userId/merchants', (request) => {
      const asked = readAsked(request);
      const docs = getFavorites(requireOwner(request).id).map((id) => toDoc(getMerchant(id), asked));
      return translateFor(request, toPage(docs, request.query.page));
    });
    api.post<One>('/users/:userId/merchants/:merchantId', (request) => setFavorite(request, true));
    api.delete<One>('/users/:userId/merchants/:merchantId', (request) => setFavorite(request, false));

    /** Counts that a sponsored merchant was seen or pressed. The log of requests shows it. */
    api.get('/advertisements/:kind/:merchantId', () => ({ result: 'success' }));
  },

  desk: {
    start: [{ kind: 'toggle', field: 'isOpenDayAndNight', label: 'Shops are open at any hour' }],
    trouble: [{ kind: 'toggle', field: 'refusesFavorites', label: 'Favourites can’t be changed' }],
  },
});

export type PromoTier = Omit<MerchantPromoTier, 'name'> & { readonly name: InLanguage };

const promoTiers: readonly PromoTier[] = [
  {
    name: inLanguage('Giảm 10% cho đơn từ 50.000đ, tối đa 15.000đ', '10% off from 50.000đ, up to 15.000đ'),
    code: 'ANNGON10',
    discount: { type: 'PERCENT', value: 10 },
    metadata: { minOrderAmount: 50_000 },
  },
  {
    name: inLanguage('Giảm 15.000đ cho đơn từ 100.000đ', '15.000đ off from 100.000đ'),
    code: 'ANNGON15K',
    discount: { type: 'AMOUNT', value: 15_000 },
    metadata: { minOrderAmount: 100_000 },
  },
];

/** The discounts on whole baskets. */
export const getPromoTiers = ({ isPartner }: ServiceMerchant) => (isPartner ? promoTiers : []);

export const readAsked = (request: FastifyRequest): Asked => ({
  position: readPosition(request),
  now: new Date(),
  isOpenDayAndNight: merchant.state.isOpenDayAndNight,
});

/** A merchant of the city; 404 for ids that none has. */
export const getMerchant = (id: string) =>
  merchant.state.merchants.find((one) => one.id === id) ??
  refuse(404, inLanguage('Cửa hàng này không còn trên ZORBIN.', 'This store has left ZORBIN.'));

/** Without a type, all merchants except the in-house store. */
const getMerchants = (type?: string | readonly string[]) =>
  merchant.state.merchants.filter((one) => (type ? type.includes(one.type) : one.type !== 'KVM'));
const getSearched = ({ type, merchantIds }: SearchQuery) => (merchantIds ? merchant.state.merchants : getMerchants(type));

const translated = {
  vi: perRecord((one: ServiceMerchant) => translateFor({ headers: {} }, one, 'vi') as ServiceMerchant),
  en: perRecord((one: ServiceMerchant) => translateFor({ headers: {} }, one, 'en') as ServiceMerchant),
};

/** The merchants in the language of the app that asks, for suggestions. */
const translateAll = ({ headers }: FastifyRequest, merchants: readonly ServiceMerchant[]) =>
  merchants.map(translated[headers['accept-language']?.startsWith('vi') ? 'vi' : 'en']);

export const getFavorites = (userId = '') => merchant.state.favorites.get(userId) ?? [];

function setFavorite(request: FastifyRequest<One>, isFavorite: boolean) {
  const { id: userId } = requireOwner(request);
  const { id } = getMerchant(request.params.merchantId);
  if (merchant.state.refusesFavorites)
    refuse(
      409,
      inLanguage('Chưa đổi được danh sách yêu thích, bạn thử lại sau nhé.', 'Your favorites could not be changed. Please try again later.'),
    );
  const others = getFavorites(userId).filter((one) => one !== id);
  merchant.state.favorites.set(userId, isFavorite ? [id, ...others] : others);
  return { result: 'success' };
}
