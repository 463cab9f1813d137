import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import type { LoyaltyTierUpNotice } from '@/model/loyalty/loyalty';
import { useDispatch, useSelector } from '@/store/hooks';
import { updateLoyaltyNotification } from '@/store/loyalty/actions';
import { selectLoyaltyNotification } from '@/store/loyalty/loyalty';
import { Icon } from '@/ui/commons/Icon';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useModalLayer } from '@/ui/commons/useModalLayer';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';

/** Congratulates on a new tier, once. It closes at once, without waiting for the service. */
export function TierUpPopup() {
  const dispatch = useDispatch();
  const notice = useSelector(selectLoyaltyNotification);
  // The service may report a closed notice again for a moment.
  const [readId, setReadId] = useState<string>();
  if (!notice || notice.id === readId) return null;
  const close = () => {
    setReadId(notice.id);
    dispatch(updateLoyaltyNotification.request(notice.id));
  };
  return <Celebration key={notice.id} notice={notice} onClose={close} />;
}

type Props = { readonly notice: LoyaltyTierUpNotice; readonly onClose: () => void };

function Celebration({ notice, onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { name, iconUrl, popupDescription } = notice.metadata?.to?.metadata ?? {};
  const tierName = getOwnText(name);
  const layer = useModalLayer(`${translate('loyalty.compliment')} ${tierName}`);
  useStepBack(true, () => {
    onClose();
    return true;
  });
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionUnwanted()) presence.setValue(1);
    else Animated.spring(presence, { toValue: 1, friction: 6, tension: 50, useNativeDriver }).start();
  }, [presence]);
  const scale = presence.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });

  return (
    <View {...layer} style={[StyleSheet.absoluteFill, styles.layer]}>
      <View GREY_900 style={[StyleSheet.absoluteFill, styles.veil]} />
      <ScrollView contentContainerStyle={[styles.column, { paddingTop: top + 56, paddingBottom: bottom + 32 }]}>
        <Text title2Reg WHITE style={styles.text}>
          {translate('loyalty.compliment')}
        </Text>
        <Text tormaBold WHITE role="heading" style={[styles.text, styles.name]}>
          {tierName}
        </Text>
        <Animated.View style={[styles.medal, { transform: [{ scale }] }]}>
          <Picture name="img_tier_sparkle" width={250} style={styles.sparkle} />
          <NetworkImage uri={iconUrl} resizeMode="contain" style={styles.icon} />
        </Animated.View>
        <Text title3Reg WHITE style={[styles.text, styles.description]}>
          {getOwnText(popupDescription)}
        </Text>
      </ScrollView>
      <Icon name="Close" fill={ColorPalette.WHITE} testID="close_button" onPress={onClose} containerStyle={[styles.close, { top: top + 5 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { outlineWidth: 0 },
  /** The wallet stays faintly visible behind it. */
  veil: { opacity: 0.9 },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  text: { textAlign: 'center' },
  name: { marginTop: 4, fontSize: 36, lineHeight: 46 },
  medal: { width: 250, height: 197, alignItems: 'center', justifyContent: 'center', marginVertical: 32 },
  sparkle: { position: 'absolute' },
  icon: { width: 180, height: 180 },
  description: { maxWidth: 300 },
  close: { position: 'absolute', left: 4 },
});
