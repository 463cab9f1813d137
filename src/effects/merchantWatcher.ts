import { apiCall } from '@/effects/apiCall';
import { latest } from '@/effects/watch';
import type { Coordinates } from '@/model/coordinates';
import { merchantService } from '@/services/MerchantService';
import { getNearbyMerchants } from '@/store/merchant/actions';

export function* merchantWatcher() {
  yield* latest(getNearbyMerchants, loadNearbyMerchants);
}

function* loadNearbyMerchants(position: Coordinates) {
  const page = yield* apiCall(merchantService.getNearbyMerchants, position);
  return page.docs;
}
