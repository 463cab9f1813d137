import { Fragment } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { showModal } from '@/platform/messages/actionSheet';
import { selectUser } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { follow } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { getShortName } from '@/utils/text';
import type { Hub } from './hub';
import { VizaRirIcon } from './VizaRirIcon';
import { VizaRirInfoModal } from './VizaRirInfoModal';

const WIDTH = DeviceInitialWidth - 32;
const HEIGHT = (WIDTH * 194) / 343;
const ICON_SIZE = (WIDTH * 176) / 343;

/** The card that greets a VIP, with this month's coupons. */
export function VizaRirHeaderCard({ event, isVip, scrollY }: Hub) {
  const name = getShortName(useSelector(selectUser)?.name);
  const place = {
    opacity: follow(scrollY, [40, 100], [1, 0]),
    transform: [{ translateY: follow(scrollY, [0, 100], [0, -50]) }, { scale: follow(scrollY, [-50, 0, 50], [1.05, 1, 1.05]) }],
  };
  return (
    <Animated.View style={[styles.card, place]}>
      <Touchable activeOpacity={0.95} onPress={() => showModal(<VizaRirInfoModal event={event} />)} style={styles.content}>
        <NetworkImage uri={event.assets?.backgroundUrl} default={{ image: 'best_kiv_background' }} style={StyleSheet.absoluteFill} />
        <VizaRirIcon event={event} isVip={isVip} style={styles.icon} />
        <View style={styles.words}>
          <Text tormaBold WHITE numberOfLines={1} style={styles.greeting}>
            {translate('vip.vizarir_hi', { name })}
          </Text>
          <Text title2Bold WHITE style={styles.title}>
            {translate('vip.vizarir_now')}
          </Text>
        </View>
        <SavedCoupons event={event} />
      </Touchable>
    </Animated.View>
  );
}

const SavedCoupons = ({ event: { totalReward, receivedRewardCount } }: Pick<Hub, 'event'>) => (
  <View style={styles.coupons}>
    {Array.from({ length: totalReward }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: these are positions without an identity.
      <Fragment key={index}>
        {index > 0 && (
          <Text WHITE numberOfLines={1} ellipsizeMode="clip" style={styles.connector}>
            ------
          </Text>
        )}
        <Picture name={index < receivedRewardCount ? 'best_kiv_coupon_icon' : 'best_kiv_coupon_inactive_icon'} width={24} />
      </Fragment>
    ))}
    <Text body1Bold WHITE style={styles.count}>
      {`${receivedRewardCount}/${totalReward}`}
    </Text>
    <Text body1Reg WHITE>
      {translate('vip.coupons')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    alignSelf: 'center',
    width: WIDTH,
    height: HEIGHT,
    marginTop: 4 - (HEIGHT * 2) / 3,
    borderRadius: 12,
    overflow: 'hidden',
    boxShadow: '0px 4px 16px rgba(0, 0, 0, 0.24)',
  },
  content: { flex: 1, justifyContent: 'center', paddingLeft: 16 },
  icon: { position: 'absolute', right: 0, width: ICON_SIZE, height: ICON_SIZE, transform: [{ scale: 1.1 }, { translateX: 20 }, { translateY: 15 }] },
  words: { width: '60%', paddingBottom: 20 },
  greeting: { fontSize: 24, lineHeight: 34 },
  title: { fontSize: 20, lineHeight: 26 },
  coupons: { position: 'absolute', left: 16, bottom: 14, flexDirection: 'row', alignItems: 'center' },
  connector: { width: 15, fontSize: 8 },
  count: { marginLeft: 8 },
});
