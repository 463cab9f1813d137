import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { PermissionStatus } from '@/model/app/permission';
import { selectNotificationPermission } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyNotification, getLoyaltyProfiles } from '@/store/loyalty/actions';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { TierUpPopup } from './TierUpPopup';
import { WalletBackground } from './WalletBackground';
import { WalletContent } from './WalletContent';
import { WalletHeader } from './WalletHeader';

/** The customer's tier and coins, and what they are good for. */
export function LoyaltyWallet() {
  const dispatch = useDispatch();
  const hasPushes = useSelector(selectNotificationPermission) === PermissionStatus.AUTHORIZED;
  const tierId = useSelector(selectLoyaltyProfile)?.tierId;
  const [scrollY] = useState(() => new Animated.Value(0));
  useEffect(() => void dispatch(getLoyaltyProfiles.request()), [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new tier can come while the customer looks at the old one.
  useEffect(() => {
    if (!hasPushes) dispatch(getLoyaltyNotification.request());
  }, [dispatch, hasPushes, tierId]);

  return (
    <Screen bar={null} containerStyle={styles.ground}>
      <WalletBackground scrollY={scrollY} />
      <WalletContent scrollY={scrollY} />
      <WalletHeader scrollY={scrollY} />
      <TierUpPopup />
    </Screen>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
});
