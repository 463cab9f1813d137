import type { GroupCart, UserCartStatus } from '@/model/groupOrder/groupCart';
import type { OrderDish } from '@/model/merchant/dish';
import { API } from '@/services/API';
import { path } from '@/services/path';
import { withId } from '@/services/withId';

/** Without dishes and status, the customer joins the cart. */
type MemberChange = { readonly userId: string; readonly dishes?: readonly OrderDish[]; readonly status?: UserCartStatus };
/** Changes that only the host may make. */
type CartChange = { readonly updatedCount: number } & Partial<Omit<GroupCart, 'createdAt' | 'updatedAt'>>;

/** The path of a group cart contains its host's id, also in requests of guests. */
const cartOf = ({ userId, merchantId, id }: Pick<GroupCart, 'userId' | 'merchantId' | 'id'>) =>
  path`users/${userId}/merchants/${merchantId}/groupcarts/${id}`;
type Cart = Parameters<typeof cartOf>[0];

class GroupOrderService extends API {
  createGroupOrder = (merchantId: string, userId: string) => this.post<GroupCart | null>(path`users/${userId}/merchants/${merchantId}/groupcarts`);
  getGroupOrder = (cart: Cart) => this.get<GroupCart>(cartOf(cart)).then(withId(cart.id));
  /** The cart that the customer has joined, if there is one. */
  getCurrentGroupOrder = (userId: string) => this.get<GroupCart | null>(path`users/${userId}/groupcarts`).then((cart) => (cart?.id ? cart : null));
  updateGroupOrder = (cart: Cart, change: MemberChange) => this.patch<GroupCart>(cartOf(cart), change);
  removeOrLeaveGroupOrder = (cart: Cart, forceLeave = false) => this.delete<GroupCart | null>(cartOf(cart), forceLeave ? { forceLeave } : undefined);
  hostRemoveUserOrDish = (cart: Cart, change: CartChange) => this.put<GroupCart>(cartOf(cart), change);
}

export const groupOrderService = new GroupOrderService();
