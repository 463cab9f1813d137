/*
 * Keeps the baskets of each customer, at most one per merchant, with the latest change in front.
 * Only the chosen dishes are stored: `toAnswer` looks up the merchant, lines and prices again for
 * every answer. The routes replace or delete whole baskets, and never change a stored one in
 * place. The desk can add a dish for one customer, or choose who may keep several baskets, which
 * goes out to the apps through the configuration.
 */
import { getOriginalTotalPrice } from '../../src/model/basket/basket';
import type { OrderDish } from '../../src/model/merchant/dish';
import { requireOwner } from '../account/account';
import { app, getConfigs } from '../app/app';
import { tellApps } from '../app/apps';
import { type Area, defineArea } from '../area';
import { translateFor } from '../language';
import { getMerchant, readAsked } from '../merchant/merchant';
import { type Asked, describe } from '../merchant/merchantDocs';
import { requireAdult, toLines } from '../order/orderLines';
import { chooseDish, type SavedBasket, seedBaskets } from '../seed/baskets';

/**
 * Everything is optional because it comes from the client. The route fills in what is absent.
 */
type Body = { readonly merchantId?: string; readonly dishes?: readonly OrderDish[]; readonly confirmedIsAdult?: boolean };

const models = ['several baskets for Lan', 'several baskets for everybody', 'one basket for everybody'] as const;

type BasketState = {
  /** By customer, the latest changed first. */
  readonly baskets: Map<string, readonly SavedBasket[]>;
  /**
   * Compared by position in `models`, so their order matters to `seed` and `onDeskChange`.
   */
  model: (typeof models)[number];
};

/** The baskets of customers who can keep several. */
export const basket: Area<BasketState> = defineArea({
  name: 'basket',
  seed: () => ({ baskets: seedBaskets(), model: models[0] }),

  routes(api) {
    api.get('/users/:userId/baskets', (request) => {
      const { id } = requireOwner(request);
      return translateFor(
        request,
        getBaskets(id).map((one) => toAnswer(one, readAsked(request))),
      );
    });

    /** Replaces the customer's basket at this merchant. Above the limit the oldest one is deleted. */
    api.post<{ Body: Body }>('/users/:userId/baskets', (request) => {
      const { id } = requireOwner(request);
      const { merchantId = '', dishes = [], confirmedIsAdult = false } = request.body;
      // Comes before anything is stored, so a refused basket leaves the old one as it was.
      requireAdult(toLines(merchantId, dishes), confirmedIsAdult);
      const saved = { merchantId, dishes, confirmedIsAdult, updatedAt: new Date().toISOString() };
      const others = getBaskets(id).filter((one) => one.merchantId !== merchantId);
      // The changed basket goes in front, so the cut falls on the one unchanged for longest: with
      // a limit of 10 and ten other merchants, the eleventh entry is dropped. Without dishes the
      // basket is removed, though the answer still describes it as empty.
      basket.state.baskets.set(id, (dishes.length > 0 ? [saved, ...others] : others).slice(0, getLimit()));
      return translateFor(request, toAnswer(saved, readAsked(request)));
    });

    api.delete<{ Body: { merchantIds?: readonly string[] } }>('/users/:userId/baskets', (request) => {
      const { id } = requireOwner(request);
      // Without ids nothing is deleted.
      const { merchantIds = [] } = request.body;
      basket.state.baskets.set(
        id,
        getBaskets(id).filter(({ merchantId }) => !merchantIds.includes(merchantId)),
      );
      return { result: 'success' };
    });
  },

  desk: {
    orders: [{ kind: 'button', id: 'chooseElsewhere', label: 'Lan adds a dish on another phone', press: chooseElsewhere }],
    configuration: [{ kind: 'choice', field: 'model', label: 'Baskets', options: models }],
  },

  onDeskChange() {
    const configs = getConfigs();
    // The first model whitelists Lan while the feature stays off, the second turns it on for
    // everybody, and the third does neither.
    const userWhitelist = basket.state.model === models[0] ? ['lan'] : [];
    app.state.configs = { ...configs, basket: { ...configs.basket, enabled: basket.state.model === models[1], userWhitelist } };
    tellApps('configs', null);
  },
});

const getBaskets = (userId: string) => basket.state.baskets.get(userId) ?? [];
/**
 * Read at each change, so a new limit applies to a customer's baskets the next time one is saved.
 */
const getLimit = () => getConfigs().basket?.countLimit ?? 10;

/** Lines and prices come from the current menu. */
function toAnswer({ merchantId, dishes, ...saved }: SavedBasket, asked: Asked) {
  const merchant = getMerchant(merchantId);
  const { id, name, address, thumbnailImageUrl: imageUrl } = merchant;
  const lines = toLines(merchantId, dishes);
  return {
    ...saved,
    merchant: { id, name, address, imageUrl, checkAvailability: describe(merchant, asked).checkAvailability },
    dishes: lines,
    originalTotalAmount: getOriginalTotalPrice(lines),
  };
}

/** Simulates a change on another phone. The app notices it when it loads the list again. */
function chooseElsewhere() {
  const [latest, ...others] = getBaskets('lan');
  if (!latest) return;
  // Copied, not pushed, because the stored lists are read-only. The basket was the latest already
  // and stays in front.
  const dishes = [...latest.dishes, chooseDish(latest.merchantId, latest.dishes.length + 1)];
  basket.state.baskets.set('lan', [{ ...latest, dishes, updatedAt: new Date().toISOString() }, ...others]);
}
