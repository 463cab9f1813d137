import type { Coordinates } from '@/model/coordinates';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { asyncAction } from '@/store/asyncAction';

export const getNearbyMerchants = asyncAction<Coordinates, readonly MerchantDoc[]>('[MERCHANT] GET_NEARBY_MERCHANTS');
