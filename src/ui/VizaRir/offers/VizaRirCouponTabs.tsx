import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { COUPON_TYPES, type VizaRirCouponType } from '@/model/coupon/vizaRir';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { type Hub, hasSavedAll } from '@/ui/VizaRir/hub';
import { PartnerCouponCollection, ZorbinCouponCollection } from './CouponCollection';

const tabs = [
  { key: COUPON_TYPES.ZORBIN, titleKey: 'vip.zobrin_coupon_tab', Collection: ZorbinCouponCollection },
  { key: COUPON_TYPES.PARTNER, titleKey: 'vip.partner_coupon_tab', Collection: PartnerCouponCollection },
] as const;

/** The deals for VIPs: those of the service, and those of partners. */
export function VizaRirCouponTabs(hub: Hub) {
  const { event, isVip } = hub;
  const [active, setActive] = useState<VizaRirCouponType>(COUPON_TYPES.ZORBIN);
  const end = useRef(Number.POSITIVE_INFINITY);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        end.current = layout.y + layout.height;
      }}
    >
      <Text title2Bold GREY_950 role="heading" style={styles.title}>
        {translate('vip.explore_vizarir_deal')}
      </Text>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ key, titleKey }) => (
          <Touchable key={key} accessibilityRole="tab" aria-selected={key === active} onPress={() => setActive(key)} style={styles.tab}>
            <Text title4Med GREY_400 GREY_950={key === active}>
              {translate(titleKey)}
            </Text>
            {key === active && <View GREY_950 style={styles.line} />}
          </Touchable>
        ))}
      </View>
      {isVip && hasSavedAll(event) && (
        <View GREY_100 style={styles.notice}>
          <Icon name="Warning" />
          <Text body1Reg GREY_700 style={styles.noticeText}>
            {translate('vip.claim_all_coupon_message', { limit: event.totalReward })}
          </Text>
        </View>
      )}
      {tabs.map(
        ({ key, Collection }) =>
          key === active && <Collection key={key} hub={hub} isNearEnd={(offset) => offset + 1.4 * DeviceInitialHeight >= end.current} />,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 20, marginHorizontal: 16, marginBottom: 4 },
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 4 },
  notice: { flexDirection: 'row', gap: 8, marginTop: 16, marginHorizontal: 16, padding: 12, borderRadius: 8 },
  noticeText: { flex: 1 },
});
