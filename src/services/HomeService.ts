import { atPlace, type Coordinates } from '@/model/coordinates';
import type { HomeApiV3Response, HomePageResponse, ServerComponent, ServerLink } from '@/model/home/serverView';
import type { MarketHome } from '@/model/market/marketHome';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { Page } from '@/model/page';
import { API } from '@/services/API';
import { path, serverPath } from '@/services/path';
import { withFields } from '@/services/withFields';

type Position = Coordinates | undefined;

const features = 'iconrevamp';

/** Without this, an odd answer would say that there are no merchants here. */
const asHome = withFields('components');

class HomeService extends API {
  getHomeV3 = (position: Position) => this.get<HomeApiV3Response>(path`views`, atPlace(position)).then(asHome);
  getMoreHomeV3 = (link: ServerLink, position: Position, name: string, page: number) =>
    this.follow<HomePageResponse>(link, { name: name || undefined, page, ...atPlace(position), features });
  getFlashSale = (link: ServerLink, position: Position) => this.follow<ServerComponent>(link, atPlace(position));
  getSubHomeV3 = (link: ServerLink, position: Position) => this.follow<HomeApiV3Response>(link, atPlace(position)).then(asHome);
  getMoreSubHomeV3 = (link: ServerLink, position: Position, page: number) => this.follow<HomePageResponse>(link, { page, ...atPlace(position) });
  getKessaMarket = (merchantId: string, type: string, position: Position) =>
    this.get<MarketHome>(path`views/home`, { merchantId, type, ...atPlace(position), features });
  getKessaMarketStores = (position: Position) =>
    this.get<Page<MerchantDoc>>(path`stores/search`, { type: 'KVM', target: 'subservice', keyword: 'kessaMarket', ...atPlace(position) });

  private follow = <Answer>({ url, method }: ServerLink, values: Readonly<Record<string, string | number | undefined>>) =>
    method === 'POST' ? this.post<Answer>(serverPath(url), values) : this.get<Answer>(serverPath(url), values);
}

export const homeService = new HomeService();
