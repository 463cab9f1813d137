import { account } from './account';
import { address } from './address';
import { app } from './app';
import type { Area } from './area';
import { basket } from './basket';
import { chat } from './chat';
import { checkout } from './checkout';
import { codes } from './codes';
import { collection } from './collection';
import { coupon } from './coupon';
import { couponCheck } from './couponCheck';
import { express } from './express';
import { expressCheckout } from './expressCheckout';
import { game } from './game';
import { giftHub } from './giftHub';
import { groupOrder } from './groupOrder';
import { home } from './home';
import { identities } from './identities';
import { loyalty } from './loyalty';
import { mails } from './mails';
import { market } from './market';
import { marketing } from './marketing';
import { merchant } from './merchant';
import { order } from './order';
import { outbox } from './outbox';
import { payment } from './payment';
import { phone } from './phone';
import { places } from './places';
import { profile } from './profile';
import { promotion } from './promotion';
import { referral } from './referral';
import { review } from './review';
import { reviewRecords } from './reviewRecords';
import { savedPayments } from './savedPayments';
import { signUp } from './signUp';
import { tracking } from './tracking';
import { vendors } from './vendors';
import { wallets } from './wallets';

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
];
