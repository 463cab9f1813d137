import type { ReactElement } from 'react';
import { baskets } from './baskets';
import { checkout } from './checkout';
import { coupons } from './coupons';
import { dishes } from './dishes';
import { groupOrder } from './groupOrder';
import { home } from './home';
import { journeys } from './journeys';
import { loading } from './loading';
import { loyalty } from './loyalty';
import { orders } from './orders';
import { payments } from './payments';
import { search } from './search';
import { small } from './small';
import { states } from './states';
import { tracking } from './tracking';
import { vip } from './vip';

type Scene = { readonly size: readonly [width: number, height: number]; readonly drawing: ReactElement };

const all = {
  ...states,
  ...journeys,
  ...small,
  ...loading,
  ...dishes,
  ...coupons,
  ...baskets,
  ...groupOrder,
  ...orders,
  ...checkout,
  ...loyalty,
  ...vip,
  ...tracking,
  ...payments,
  ...home,
  ...search,
};

export type PictureName = keyof typeof all;

/** The pictures that ship with the app, by the names that views, the service and messages use. */
export const scenes: Readonly<Record<PictureName, Scene>> = all;

export const isPictureName = (text: string): text is PictureName => text in scenes;
