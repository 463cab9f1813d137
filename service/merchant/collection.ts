import type { DishRecord } from '../../src/model/merchant/dish';
import { IMerchantAvailableType } from '../../src/model/merchant/merchant';
import type { CollectionAnswer } from '../../src/model/search/collection';
import { defineArea } from '../area';
import { isSaleOn } from '../home/home';
import { cheapTitle, isCheap } from '../home/homeSections';
import { bilingual, inLanguage, translateFor } from '../language';
import { toPage } from '../page';
import { type Colour, cardPicture } from '../pictures/cardPictures';
import { refuse } from '../refuse';
import { collections } from '../seed/home';
import { merchant, readAsked } from './merchant';
import { toDoc } from './merchantDocs';
import { type Found, filterAndSort, hasCuisine, type SearchQuery } from './merchantSearch';

type Shelf = CollectionAnswer & {
  readonly colour: Colour;
  readonly picture: string;
  readonly isWanted: (one: Found) => boolean;
  /** With this the list contains the merchants' matching dishes, instead of the merchants. */
  readonly isDishWanted?: (dish: DishRecord) => boolean;
};

const isToBeHad = ({ isAvailable, isSoldOut }: DishRecord) => isAvailable && !isSoldOut;

/** All named lists of merchants or dishes. */
const shelves: readonly Shelf[] = [
  ...collections.map(({ words, text, ...collection }) => ({
    ...collection,
    description: text,
    isWanted: ({ merchant: one }: Found) => words.length === 0 || hasCuisine(one, words),
  })),
  {
    id: 'flash-sale',
    colour: 'coral',
    picture: 'clear beef herbs scallion,⚡',
    name: 'Flash Sale',
    isWanted: ({ merchant: { provideDiscount }, doc }) => provideDiscount === true && doc.isAvailable,
  },
  {
    id: 'cheap',
    colour: 'mint',
    picture: 'bread grilled cucumber carrot,🍲',
    name: cheapTitle,
    isWanted: ({ doc }) => doc.isAvailable,
    isDishWanted: (dish) => isToBeHad(dish) && isCheap(dish),
  },
  { id: 'opening-soon', colour: 'sky', picture: '🕰️', name: bilingual('Sắp mở cửa', 'Opening soon'), isWanted: () => false },
];

type Asked = { Params: { collectionId: string }; Querystring: SearchQuery };

export const collection = defineArea({
  name: 'collection',
  seed: () => ({}),
  routes(api) {
    api.get<Asked>('/collections/:collectionId', (request) => {
      const { params, query } = request;
      const { isWanted, isDishWanted, colour, picture, ...shelf } =
        shelves.find(({ id }) => id === params.collectionId) ??
        refuse(404, inLanguage('Bộ sưu tập này không còn nữa.', 'This collection isn’t there any more.'));
      const asked = readAsked(request);
      const near = merchant.state.merchants
        .filter(({ type, groupId }) => type !== 'KVM' && !groupId)
        .map((one) => ({ merchant: one, doc: toDoc(one, asked), dishes: [] }))
        // Without a search the rating is the relevance, as on home.
        .map((one): Found => ({ ...one, relevance: Number(one.doc.rating?.score ?? 0) }))
        .filter((one) => one.doc.checkAvailability !== IMerchantAvailableType.MERCHANT_TOO_FAR && isWanted(one));
      const found = filterAndSort(near, { sortBy: 'relevance', ...query });
      const { docs, page, pages } = toPage(found, query.page);
      return translateFor(request, {
        ...shelf,
        imageUrl: cardPicture(colour, 'wide', picture),
        isInPromoTime: shelf.id === 'flash-sale' ? isSaleOn() : null,
        ...(isDishWanted
          ? { dishes: found.flatMap((one) => one.merchant.dishes.filter(isDishWanted).map((dish) => toEntry(one.merchant.id, dish))) }
          : { merchants: docs.map(({ doc }) => doc), paging: { page: String(page), pages: String(pages) } }),
      });
    });
  },
});

const toEntry = (merchantId: string, dish: DishRecord) => ({ ...dish, link: `zorbin://merchants/${merchantId}/dishes/${dish.id}` });
