import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import type { Hub } from '@/ui/VizaRir/hub';
import { openCouponBox } from '@/ui/VizaRir/openCouponBox';

/** Where to go once all coupons of the month are saved. */
export function VizaRirCouponBoxEntry(hub: Hub) {
  const { receivedRewardCount, totalReward } = hub.event;
  if (!hub.isVip || receivedRewardCount !== totalReward) return null;
  return (
    <>
      <Touchable WHITE onPress={() => openCouponBox(hub)} style={styles.row}>
        <Picture name="img_coupon_box" width={40} />
        <Text body1Med MINT_500 numberOfLines={1} style={styles.text}>
          {`${translate('couponBoxSection.0')}${receivedRewardCount} ${translate('couponBoxSection.1')}`}
        </Text>
        <Icon name="ChevronRight" fill={ColorPalette.MINT_500} />
      </Touchable>
      <SectionSeparator />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  text: { flex: 1 },
});
