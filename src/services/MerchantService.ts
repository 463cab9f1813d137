import { type Coordinates, toQueryCoordinates } from '@/model/coordinates';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { Page } from '@/model/page';
import { API } from '@/services/API';
import { path } from '@/services/path';

class MerchantService extends API {
  getNearbyMerchants = (position: Coordinates) => this.get<Page<MerchantDoc>>(path`stores/search`, { coordinates: toQueryCoordinates(position) });
}

export const merchantService = new MerchantService();
