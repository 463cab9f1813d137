import { isValidCoordinates } from '@/model/coordinates';
import { build } from '@/platform/build';
import { system } from '@/platform/device/device';
import { getLanguages } from '@/platform/device/locale';
import type { RootState } from '@/store';
import { selectUser, selectUserToken } from '@/store/account/auth';
import { selectAddress } from '@/store/address/address';
import { selectAppMarketLink, selectConfigs } from '@/store/app/configs';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { isIOS } from '@/utils/system';

/** Data about the app and the phone: the global `__ZORBIN__` in the service's pages. */
export function selectPageGlobals(state: RootState) {
  const { lat: latitude, lng: longitude } = selectAddress(state);
  const appLink = selectAppMarketLink(state);
  return {
    city: selectConfigs(state)?.city,
    appLink: isIOS ? appLink?.iOS : appLink?.android,
    coordinates: isValidCoordinates(latitude, longitude) ? { latitude, longitude } : null,
    language: getLanguages()[0],
    platform: system.name,
    platformVersion: system.version,
    appVersion: build.version,
    appName: 'ZORBIN',
    jsBundleVersion: build.version,
  };
}

/** The customer's coins and tier; nothing until they are loaded. */
export function selectUserLoyalty(state: RootState) {
  const profile = selectLoyaltyProfile(state);
  return profile ? { point: profile.totalActivePoints, tierName: profile.tierName } : {};
}

/** The signed-in customer for the service's pages; null for a guest. */
export function selectUserData(state: RootState, loyalty: ReturnType<typeof selectUserLoyalty>) {
  const user = selectUser(state);
  const token = selectUserToken(state);
  return user?.id && token ? { id: user.id, name: user.name, token, blocked: user.blocked ?? false, loyalty } : null;
}

export type UserData = ReturnType<typeof selectUserData>;
