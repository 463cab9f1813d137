import type { FastifyRequest } from 'fastify';
import type { FlashSaleTimeSlot } from '../../src/model/home/flashSale';
import type { ServerComponent } from '../../src/model/home/serverView';
import { IMerchantAvailableType } from '../../src/model/merchant/merchant';
import { getCurrentTimeInMins } from '../../src/utils/date';
import { findCaller } from '../account/account';
import { type Area, defineArea } from '../area';
import { countOwnCoupons } from '../coupon/coupon';
import { translateFor } from '../language';
import { getFavorites, merchant, readAsked } from '../merchant/merchant';
import { toDoc } from '../merchant/merchantDocs';
import { hasCuisine } from '../merchant/merchantSearch';
import { getOrdersOf } from '../order/order';
import { sendCard } from '../outside/marketing';
import { type Collection, collections, lunchBanner } from '../seed/home';
import { VIP_EVENT } from '../seed/promotion';
import {
  bannerSection,
  cheapSection,
  collectionSection,
  couponSection,
  flashSaleSection,
  iconSection,
  knownSection,
  loyaltySection,
  moodSection,
  nearbySection,
  type Offered,
  riderSection,
  storySection,
  toRows,
} from './homeSections';
import { belongsTo, composeSubHome } from './subHomes';

type HomeState = {
  /** The minutes of the day at which the flash sale runs. */
  saleSlots: readonly FlashSaleTimeSlot[];
  isEmpty: boolean;
};

type Section = { Querystring: { section?: string } };
type Paged = { Querystring: { page?: number } };

const DAY_IN_MINUTES = 24 * 60;

/** The sections of home, which depend on the place, the time and the customer. */
export const home: Area<HomeState> = defineArea({
  name: 'home',

  seed: () => ({ saleSlots: seedSlots(), isEmpty: false }),

  routes(api) {
    /** The first page of home, or of the home of one service with `section`. */
    api.get<Section>('/views', (request) => {
      const { section } = request.query;
      const components = section ? composeSubHome(section, offer(request), choose) : composeHome(request);
      return translateFor(request, {
        header: { search: { target: 'all' } },
        config: { showBasketIcon: true, showOngoingOrders: true },
        components,
        events: { load: [{ eventName: 'Home Sections', properties: { count: '{components.length}' } }] },
      });
    });

    /** Further pages of the list at the end of home. */
    api.get<Paged & Section>('/views/merchants', (request) => {
      const { section, page = 1 } = request.query;
      return translateFor(request, { dataBody: toRows(section ? offer(request).filter(belongsTo(section)) : offer(request), Number(page)) });
    });

    api.get('/views/flash-sale', (request) => translateFor(request, createSale(request)));
  },

  desk: {
    coupons: [{ kind: 'button', id: 'endSale', label: 'Begin or end the flash sale', hint: 'With the next minute', press: turnSale }],
    messages: [{ kind: 'button', id: 'sendBanner', label: 'Send a banner to home', hint: 'Signed-in customers see it first', press: sendBanner }],
    trouble: [{ kind: 'toggle', field: 'isEmpty', label: 'Home has nothing to offer' }],
    configuration: [{ kind: 'json', field: 'saleSlots', label: 'Hours of the flash sale', hint: 'In minutes of the day' }],
  },
});

function sendBanner() {
  sendCard({ ...lunchBanner, extras: { type: 'TOP_BANNER', score: '-1' } });
}

/** Every two hours, with a break of ten minutes. */
function seedSlots(): readonly FlashSaleTimeSlot[] {
  return Array.from({ length: 12 }, (_, index) => ({ start: index * 120, end: index === 11 ? DAY_IN_MINUTES : index * 120 + 110 }));
}

export function isSaleOn() {
  const now = new Date();
  const minute = getCurrentTimeInMins(now);
  return home.state.saleSlots.some(({ start, end }) => start <= minute && minute < end);
}

/** Sales and breaks of one minute each, beginning with the current minute. */
function turnSale() {
  const now = new Date();
  const minute = getCurrentTimeInMins(now);
  const first = isSaleOn() ? minute : minute + 1;
  home.state.saleSlots = Array.from({ length: 30 }, (_, index) => ({ start: first + index * 2, end: first + index * 2 + 1 }));
}

/** The merchants that deliver to the place in the request, nearest first. */
function offer(request: FastifyRequest): readonly Offered[] {
  const asked = readAsked(request);
  return merchant.state.merchants
    .filter(({ type, groupId }) => type !== 'KVM' && !groupId)
    .map((one) => ({ merchant: one, doc: toDoc(one, asked) }))
    .filter(({ doc }) => doc.checkAvailability !== IMerchantAvailableType.MERCHANT_TOO_FAR)
    .sort((one, other) => (one.doc.distance ?? 0) - (other.doc.distance ?? 0));
}

const getScore = ({ doc }: Offered) => Number(doc.rating?.score ?? 0);

/** The merchants of a collection, best ratings first and closed ones last. */
function choose({ words }: Collection, offered: readonly Offered[]) {
  const isWanted = ({ merchant: one }: Offered) => words.length === 0 || hasCuisine(one, words);
  return offered
    .filter(isWanted)
    .sort(
      (one, other) =>
        Number(other.doc.isAvailable) - Number(one.doc.isAvailable) ||
        getScore(other) - getScore(one) ||
        other.merchant.orderCount - one.merchant.orderCount,
    );
}

const createSale = (request: FastifyRequest) =>
  flashSaleSection(
    offer(request).filter(({ doc }) => doc.isAvailable),
    { slots: home.state.saleSlots, now: new Date(), isOn: isSaleOn() },
  );

/** Empty for places without delivery. */
function composeHome(request: FastifyRequest): readonly ServerComponent[] {
  const offered = offer(request);
  if (offered.length === 0 || home.state.isEmpty) return [];
  const open = offered.filter(({ doc }) => doc.isAvailable);
  const show = (id: Collection['id']) => collections.filter((one) => one.id === id).map((one) => collectionSection(one, choose(one, open)));
  return [
    bannerSection(),
    iconSection(),
    createSale(request),
    ...composeOwn(request, offered),
    ...show('loved'),
    moodSection(),
    cheapSection(open),
    storySection(),
    ...show('drinks'),
    riderSection(),
    nearbySection(offered),
  ];
}

const MOST_KNOWN = 10;

/** The sections with the customer's own data. */
function composeOwn(request: FastifyRequest, offered: readonly Offered[]): readonly ServerComponent[] {
  const userId = findCaller(request)?.id;
  const loyalty = loyaltySection(VIP_EVENT);
  // Only signed-in customers have a coupon box.
  if (!userId) return [loyalty];
  const find = (merchantId: string) => offered.filter(({ doc }) => doc.id === merchantId);
  const orders = getOrdersOf(userId).filter((one, index, all) => all.findIndex(({ merchantId }) => merchantId === one.merchantId) === index);
  const ordered = orders.flatMap(({ merchantId, createdAt }) => find(merchantId).map((one) => ({ ...one, lastOrderedAt: createdAt })));
  const favorites = getFavorites(userId).flatMap(find);
  const couponCount = countOwnCoupons(request);
  return [
    knownSection('Reorder Merchants', ordered.slice(0, MOST_KNOWN)),
    ...(couponCount > 0 ? [couponSection(couponCount)] : []),
    loyalty,
    knownSection('Favorite Merchants', favorites.slice(0, MOST_KNOWN)),
  ];
}
