import { account } from './account/account';
import { codes } from './account/codes';
import { identities } from './account/identities';
import { profile } from './account/profile';
import { referral } from './account/referral';
import { signUp } from './account/signUp';
import { address } from './address/address';
import { places } from './address/places';
import { app } from './app/app';
import { phone } from './app/phone';
import type { Area } from './area';
import { chat } from './chat/chat';
import { basket } from './checkout/basket';
import { checkout } from './checkout/checkout';
import { coupon } from './coupon/coupon';
import { couponCheck } from './coupon/couponCheck';
import { express } from './express/express';
import { expressCheckout } from './express/expressCheckout';
import { groupOrder } from './groupOrder/groupOrder';
import { home } from './home/home';
import { game } from './loyalty/game';
import { giftHub } from './loyalty/giftHub';
import { loyalty } from './loyalty/loyalty';
import { promotion } from './loyalty/promotion';
import { collection } from './merchant/collection';
import { market } from './merchant/market';
import { merchant } from './merchant/merchant';
import { order } from './order/order';
import { tracking } from './order/tracking';
import { mails } from './outside/mails';
import { marketing } from './outside/marketing';
import { outbox } from './outside/outbox';
import { vendors } from './outside/vendors';
import { payment } from './payment/payment';
import { savedPayments } from './payment/savedPayments';
import { wallets } from './payment/wallets';
import { repeats } from './repeats';
import { review } from './review/review';
import { reviewRecords } from './review/reviewRecords';

export const areas: readonly Area[] = [
  app,
  phone,
  account,
  profile,
  signUp,
  referral,
  groupOrder,
  order,
  checkout,
  codes,
  identities,
  mails,
  outbox,
  address,
  merchant,
  home,
  market,
  collection,
  basket,
  tracking,
  express,
  expressCheckout,
  chat,
  reviewRecords,
  review,
  places,
  vendors,
  marketing,
  coupon,
  couponCheck,
  loyalty,
  game,
  promotion,
  giftHub,
  savedPayments,
  payment,
  wallets,
  repeats,
];
