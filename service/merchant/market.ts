import type { FastifyRequest } from 'fastify';
import type { MarketCollectionEntry, MarketFlashSale, MarketHome } from '../../src/model/market/marketHome';
import type { DishRecord } from '../../src/model/merchant/dish';
import { type Area, defineArea } from '../area';
import { countOwnCoupons } from '../coupon/coupon';
import { home, isSaleOn } from '../home/home';
import { isCheaper } from '../home/homeSections';
import { bilingual, inLanguage, translateFor } from '../language';
import { refuse } from '../refuse';
import { eventHubCard, lunchBanner, marketBanners } from '../seed/market';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';
import { STAMP_EVENT } from '../seed/promotion';
import { getMerchant, readAsked } from './merchant';
import { describe } from './merchantDocs';

type Branch = { Querystring: { merchantId?: string } };
type Shelf = { Params: { storeId: string; shelfId: string } };

const DEALS = 'deals';
const DAY = 24 * 60 * 60 * 1000;

/** The in-house store. Each branch has a home with its own products. */
export const market: Area = defineArea({
  name: 'market',
  seed: () => ({}),

  routes(api) {
    api.get<Branch>('/views/home', (request) => translateFor(request, composeBranch(findBranch(request.query.merchantId), request)));

    api.get<Shelf>('/markets/:storeId/shelves/:shelfId', (request) => {
      const { storeId, shelfId } = request.params;
      const store = findBranch(storeId);
      const shelf = store.sections?.find(({ id }) => id === shelfId);
      if (!shelf && shelfId !== DEALS) refuse(404, inLanguage('Kệ hàng này không còn nữa.', 'This shelf isn’t there any more.'));
      const goods = shelf ? getGoods(store, request, ({ sectionId }) => sectionId === shelfId) : getGoods(store, request, isCheaper);
      return translateFor(request, { id: shelfId, name: shelf?.name ?? dealsName, dishes: goods, isInPromoTime: isSaleOn() });
    });
  },
});

const dealsName = bilingual('Giờ vàng ở Kessa', 'Golden hour at Kessa');

function findBranch(id = '') {
  const branch = getMerchant(id);
  return branch.type === 'KVM' ? branch : refuse(404, inLanguage('Chi nhánh này không còn nữa.', 'This branch isn’t there any more.'));
}

/** A closed branch shows its products, but they can't be ordered. */
function getGoods(store: ServiceMerchant, request: FastifyRequest, isWanted: (dish: DishRecord) => boolean) {
  const { isAvailable } = describe(store, readAsked(request));
  return store.dishes.filter(isWanted).map((dish) => ({ ...dish, merchantId: store.id, isSoldOut: dish.isSoldOut || !isAvailable }));
}

function composeBranch(store: ServiceMerchant, request: FastifyRequest): MarketHome {
  const { sections = [] } = store;
  const pathTo = (shelfId: string) => `markets/${store.id}/shelves/${shelfId}`;
  const openShelf = (shelfId: string) => `zorbin://menu-section/${shelfId}`;
  const shelves = sections.map(
    ({ id, name }, index): MarketCollectionEntry => ({
      type: 'COLLECTION',
      item: {
        id,
        name,
        link: pathTo(id),
        dishes: getGoods(store, request, ({ sectionId }) => sectionId === id),
        metadata: { display: { displayInHome: index === 0 ? 'big' : 'small' } },
      },
    }),
  );
  const couponCount = countOwnCoupons(request);
  const now = Date.now();
  const sale: MarketFlashSale = {
    id: 'kessa-sale',
    name: dealsName,
    description: isSaleOn()
      ? bilingual('Chỉ trong khung giờ này', 'In these hours only')
      : bilingual('Sắp mở lại, canh giờ nhé', 'Back soon: watch the clock'),
    link: pathTo(DEALS),
    isInPromoTime: isSaleOn(),
    metadata: { time: home.state.saleSlots },
    startedAt: new Date(now - 2 * DAY).toISOString(),
    expiredAt: new Date(now + 5 * DAY).toISOString(),
    merchants: getGoods(store, request, isCheaper),
  };
  return {
    sectionOrdering: ['bannerSection', 'iconSection', 'flashSaleSection', 'promotion', 'collectionSection', 'eventSection', 'eventHubSection'],
    bannerSection: {
      banners: marketBanners.flatMap(({ shelfIcon, ...banner }) =>
        sections.filter(({ iconUrl }) => iconUrl === shelfIcon).map(({ id }) => ({ ...banner, link: openShelf(id) })),
      ),
    },
    iconSection: {
      icons: sections.map(({ id, name, iconUrl }) => ({
        id,
        title: name,
        imageUrl: iconUrl ?? undefined,
        link: openShelf(id),
        iconSize: 48,
      })),
      metadata: { display: { columns: 4 } },
    },
    // The stamp card is shown only if there is no other event.
    promotion: { coupon: couponCount > 0 ? { count: couponCount } : undefined, event: [{ id: STAMP_EVENT, type: 'FREQUENCY' }] },
    flashSaleSection: { items: [{ item: sale }] },
    collectionSection: { items: shelves },
    eventSection: lunchBanner,
    eventHubSection: eventHubCard,
  };
}
