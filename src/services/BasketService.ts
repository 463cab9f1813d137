import type { Basket } from '@/model/basket/basket';
import type { OrderDish } from '@/model/merchant/dish';
import { API } from '@/services/API';
import { asList } from '@/services/asList';
import { path } from '@/services/path';

type BasketContent = { readonly merchantId: string; readonly dishes: readonly OrderDish[]; readonly confirmedIsAdult: boolean };
type StoredBasket = Omit<Basket, 'merchantId' | 'isGroupOrder'>;

/** The baskets of customers who can keep several. */
class BasketService extends API {
  /** Replaces the customer's basket at this merchant. */
  addBasket = (userId: string, basket: BasketContent) => this.post<StoredBasket | null>(path`users/${userId}/baskets`, basket, { keepalive: true });
  getListBaskets = (userId: string) => this.get<readonly StoredBasket[]>(path`users/${userId}/baskets`).then(asList);
  deleteBaskets = (userId: string, merchantIds: readonly string[]) =>
    this.delete(path`users/${userId}/baskets`, { merchantIds }, { keepalive: true });
}

export const basketService = new BasketService();
