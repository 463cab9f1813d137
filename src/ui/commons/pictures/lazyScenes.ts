import { baskets } from './baskets';
import { chat } from './chat';
import { checkout } from './checkout';
import { coupons } from './coupons';
import { dishes } from './dishes';
import { games } from './games';
import { gifts } from './gifts';
import { groupOrder } from './groupOrder';
import { journeys } from './journeys';
import { loyalty } from './loyalty';
import { orders } from './orders';
import { parcels } from './parcels';
import { payments } from './payments';
import { profile } from './profile';
import { regulars } from './regulars';
import { reviews } from './reviews';
import { search } from './search';
import { small } from './small';
import { tracking } from './tracking';
import { vip } from './vip';

/** The pictures of screens that come after the first ones, and with them. */
export const lazyScenes = {
  ...journeys,
  ...small,
  ...dishes,
  ...coupons,
  ...baskets,
  ...groupOrder,
  ...orders,
  ...checkout,
  ...loyalty,
  ...gifts,
  ...games,
  ...vip,
  ...tracking,
  ...parcels,
  ...payments,
  ...search,
  ...regulars,
  ...chat,
  ...profile,
  ...reviews,
};
