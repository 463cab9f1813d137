import { useEffect, useEffectEvent, useRef } from 'react';
import { getCurrentLocale } from '@/i18n/translate';
import { AppStateTypes } from '@/model/app/appState';
import { onAppStateChange } from '@/platform/device/appState';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsLoggedIn, selectUserId } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { selectHomeName } from '@/store/app/remoteConfigs';
import * as actions from '@/store/home/actions';
import { selectHomeScreen } from '@/store/home/homeScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { getNativeAds } from '@/store/order/actions';

/** After a longer absence, in milliseconds, the offers are those of another time of the day. */
const LIFE = 60 * 60_000;

/** The data of home and the functions that load it. Home loads by itself, and again for another address or customer. */
export function useHomeData() {
  const dispatch = useDispatch();
  const home = useSelector(selectHomeScreen);
  const position = useSelector(selectPosition);
  const customerId = useSelector((state) => (selectIsLoggedIn(state) ? selectUserId(state) : undefined));
  const homeName = useSelector(selectHomeName);
  const isFirst = useRef(true);

  function load() {
    dispatch(actions.getHome.request({ position, isFirst: isFirst.current, language: getCurrentLocale() }));
    isFirst.current = false;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes the offers on home.
  useEffect(() => {
    const question = home.asked?.question;
    /** Usually the launch has sent the first request already. */
    const isAsked = isFirst.current && question?.position === position && question?.language === getCurrentLocale();
    if (isAsked) isFirst.current = false;
    else if (position) load();
  }, [position, customerId, homeName]);

  const leftAt = useRef<number>(undefined);
  const followAppState = useEffectEvent((state: AppStateTypes) => {
    if (state !== AppStateTypes.active) leftAt.current ??= Date.now();
    else {
      if (position && leftAt.current && Date.now() - leftAt.current > LIFE) load();
      leftAt.current = undefined;
    }
  });
  useEffect(() => onAppStateChange((state) => followAppState(state)), []);

  return {
    home,
    getHome() {
      load();
      dispatch(getNativeAds.request());
    },
    refreshHome() {
      sendEvent('Refresh Home');
      dispatch(actions.refreshHome());
    },
  };
}
