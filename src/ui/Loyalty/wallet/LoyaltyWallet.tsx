import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { PermissionStatus } from '@/model/app/permission';
import { selectNotificationPermission } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyNotification, getLoyaltyProfiles } from '@/store/loyalty/actions';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { ActionSheetRoot } from '@/ui/commons/actionSheet/ActionSheetRoot';
import { View } from '@/ui/commons/View';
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
    <View GREY_100 style={styles.screen}>
      <WalletBackground scrollY={scrollY} />
      <WalletContent scrollY={scrollY} />
      <WalletHeader scrollY={scrollY} />
      <ActionSheetRoot />
      <TierUpPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
