import { type Area, defineArea } from './area';
import { getDistance, readPosition } from './distance';
import { toPage } from './page';
import { seedMerchants } from './seed/merchants';

type MerchantState = { readonly merchants: ReturnType<typeof seedMerchants> };

export const merchant: Area<MerchantState> = defineArea({
  name: 'merchant',
  seed: () => ({ merchants: seedMerchants() }),

  routes(api) {
    api.get<{ Querystring: { page?: number } }>('/stores/search', (request) => {
      const position = readPosition(request);
      const found = merchant.state.merchants
        .map(({ latitude, longitude, ...doc }) => ({ ...doc, distance: position ? getDistance(position, { latitude, longitude }) : 0 }))
        .sort((one, other) => one.distance - other.distance);
      return toPage(found, request.query.page);
    });
  },
});
