import type { GroupCart } from '@/model/groupOrder/groupCart';
import { build } from '@/platform/build';
import { checkValidShortLink } from '@/platform/vendors/attribution';
import { isAppDeeplink } from './links';

/** The link in the app's own scheme with which friends join a group order. */
export const createShareableLink = ({ merchantId, userId, id }: GroupCart) =>
  `${build.scheme}://grouporder?merchantId=${merchantId}&hostUserId=${userId}&groupCartId=${id}&isShared=true`;

/** The host's phone has written `cart.link`, so it is passed on only if it leads into the app. */
export const getInvitationLink = (cart: GroupCart) =>
  cart.link && (isAppDeeplink(cart.link) || checkValidShortLink(cart.link)) ? cart.link : createShareableLink(cart);
