import type { GroupCart } from '@/model/groupOrder/groupCart';
import { build } from '@/platform/build';
import { checkValidShortLink } from '@/platform/vendors/attribution';

/** The link in the app's own scheme that joins a group order. */
export const createShareableLink = ({ merchantId, userId, id }: GroupCart) =>
  `${build.scheme}://grouporder?merchantId=${merchantId}&hostUserId=${userId}&groupCartId=${id}&isShared=true`;

/**
 * What friends are sent. The host's phone has written `cart.link`, so only a short link is passed on.
 * Without one friends get the browser app's address, because chats show links in the app's own scheme as plain text.
 */
export const getInvitationLink = (cart: GroupCart) =>
  cart.link && checkValidShortLink(cart.link) ? cart.link : `${build.apiUrl}/?link=${encodeURIComponent(createShareableLink(cart))}`;
