import type { ServerComponent } from '../../src/model/home/serverView';
import { bilingual, inLanguage } from '../language';
import { refuse } from '../refuse';
import { type Collection, collections } from '../seed/home';
import { foodBanners, shopHomes } from '../seed/subHomes';
import {
  bannerSection,
  cheapSection,
  chooseDishes,
  collectionSection,
  dishSection,
  iconSection,
  isCheaper,
  moodSection,
  nearbySection,
  type Offered,
} from './homeSections';

type Shop = keyof typeof shopHomes;
const isShop = (section: string): section is Shop => section in shopHomes;

/** Whether a merchant belongs to a service. */
export const belongsTo =
  (section: string) =>
  ({ merchant: { type } }: Offered) =>
    type === (isShop(section) ? section : 'MERCHANT');

type Choose = (collection: Collection, offered: readonly Offered[]) => readonly Offered[];

/** The home of one service: "ZRM" for the mart, "ZRK" for the kitchen, "Food" for all other merchants. */
export function composeSubHome(section: string, offered: readonly Offered[], choose: Choose): readonly ServerComponent[] {
  if (!isShop(section) && section !== 'Food') refuse(404, inLanguage('Dịch vụ này chưa có ở đây.', 'This service isn’t here yet.'));
  const ours = offered.filter(belongsTo(section));
  const [first] = ours;
  if (!first) return [];
  return isShop(section) ? composeShop(section, first, ours) : composeFood(ours, choose);
}

const furtherRows = (section: string) => `views/merchants?section=${section}`;

function composeShop(section: Shop, nearest: Offered, all: readonly Offered[]): readonly ServerComponent[] {
  const { banners, deals, loved, stores, lovedDisplay, shelves } = shopHomes[section];
  const { id, sections = [] } = nearest.merchant;
  const openShelf = (shelf: string) => `zorbin://merchants/${id}/category-id/${shelf}`;
  return [
    bannerSection(banners),
    iconSection(sections.map((shelf) => [shelf.id, shelf.iconUrl ?? '', openShelf(shelf.id), shelf.name])),
    dishSection({ id: 'deals', title: deals }, chooseDishes(nearest, isCheaper)),
    dishSection(
      { id: 'loved', title: loved, display: lovedDisplay },
      chooseDishes(nearest, ({ isFeatured }) => isFeatured === true),
    ),
    ...sections.slice(0, shelves).map((shelf) =>
      dishSection(
        { id: `shelf-${shelf.id}`, title: shelf.name, link: openShelf(shelf.id) },
        chooseDishes(nearest, ({ sectionId }) => sectionId === shelf.id),
      ),
    ),
    nearbySection(all, { title: stores, url: furtherRows(section) }),
  ];
}

function composeFood(offered: readonly Offered[], choose: Choose): readonly ServerComponent[] {
  const open = offered.filter(({ doc }) => doc.isAvailable);
  const show = (...ids: readonly string[]) =>
    collections.filter(({ id }) => ids.includes(id)).map((one) => collectionSection(one, choose(one, open)));
  return [
    bannerSection(foodBanners),
    moodSection(),
    ...show('noodles', 'rice'),
    cheapSection(open),
    ...show('sweets', 'world'),
    nearbySection(offered, { title: bilingual('Quán ăn gần bạn', 'Places to eat near you'), url: furtherRows('Food') }),
  ];
}
