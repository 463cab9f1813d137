import { accountWatcher } from '@/effects/account/accountWatcher';
import { adManagementWatcher } from '@/effects/app/adManagementWatcher';
import { appWatcher } from '@/effects/app/appWatcher';
import { contentCardWatcher } from '@/effects/app/contentCardWatcher';
import { watchDeferredLink, watchLinks } from '@/effects/app/links';
import { watchGeoLocation } from '@/effects/app/position';
import { watchReviewRequests } from '@/effects/app/reviewRequests';
import { homeWatcher } from '@/effects/home/homeWatcher';
import type { SlicesOf } from '@/store';
import * as auth from '@/store/account/auth';
import { loginScreenReducer } from '@/store/account/loginScreen';
import { phoneNumberScreenReducer } from '@/store/account/phoneNumberScreen';
import * as address from '@/store/address/address';
import * as addressScreen from '@/store/address/addressScreen';
import { adManagementReducer } from '@/store/app/adManagement';
import * as appScreen from '@/store/app/appScreen';
import * as contentCard from '@/store/app/contentCard';
import * as guideStatus from '@/store/app/guideStatus';
import { unreadChatsReducer } from '@/store/chat/unreadChats';
import { homeScreenReducer } from '@/store/home/homeScreen';
import { merchantScreenReducer } from '@/store/merchant/merchantScreen';

/** What the first screen needs: it is part of the first download. */
export const reducers = {
  appScreen: appScreen.appScreenReducer,
  auth: auth.authReducer,
  loginScreen: loginScreenReducer,
  address: address.addressReducer,
  merchantScreen: merchantScreenReducer,
  phoneNumberScreen: phoneNumberScreenReducer,
  addressScreen: addressScreen.addressScreenReducer,
  contentCard: contentCard.contentCardReducer,
  guideStatus: guideStatus.guideStatusReducer,
  adManagementState: adManagementReducer,
  homeScreen: homeScreenReducer,
  unreadChats: unreadChatsReducer,
};

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const stored = { auth, guideStatus, appScreen, addressScreen, address, contentCard };

export const watchers = [
  appWatcher,
  watchGeoLocation,
  watchLinks,
  watchReviewRequests,
  watchDeferredLink,
  accountWatcher,
  homeWatcher,
  contentCardWatcher,
  adManagementWatcher,
];
