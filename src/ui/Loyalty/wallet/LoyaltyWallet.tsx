import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { PermissionStatus } from '@/model/app/permission';
import { selectNotificationPermission } from '@/store/app/appScreen';
import { pressed } from '@/store/asyncAction';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyNotification, getLoyaltyProfiles } from '@/store/loyalty/actions';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { Layered } from '@/ui/commons/Layered';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useAskAgain } from '@/ui/commons/useAskAgain';
import { TierUpPopup } from './TierUpPopup';
import { WalletBackground } from './WalletBackground';
import { WalletContent } from './WalletContent';
import { WalletHeader } from './WalletHeader';

/** The customer's tier and coins, and what they can be used for. */
export function LoyaltyWallet() {
  const dispatch = useDispatch();
  const hasPushes = useSelector(selectNotificationPermission) === PermissionStatus.AUTHORIZED;
  const profile = useSelector(selectLoyaltyProfile);
  const tierId = profile?.tierId;
  const [scrollY] = useState(() => new Animated.Value(0));
  const load = useEffectEvent(() => {
    const question = getLoyaltyProfiles.request();
    // Without a loaded profile the screen is empty, so a failure has to be reported.
    dispatch(profile ? question : pressed(question));
  });
  useEffect(() => load(), []);
  useAskAgain(() => load());
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new tier, which can come while the screen is open.
  useEffect(() => {
    if (!hasPushes) dispatch(getLoyaltyNotification.request());
  }, [dispatch, hasPushes, tierId]);

  return (
    <Layered above={<TierUpPopup />}>
      <Screen bar={<WalletHeader scrollY={scrollY} />} containerStyle={styles.ground}>
        <WalletBackground scrollY={scrollY} />
        <WalletContent scrollY={scrollY} />
      </Screen>
    </Layered>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
});
