import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { VipEvent } from '@/model/loyalty/promotionEvent';
import { useNativeDriver } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Touchable } from '@/ui/commons/Touchable';

type Props = { readonly event: VipEvent; readonly onHide: () => void };

/** Covers the hub for a moment when the customer has become a VIP. */
export function VizaRirWelcomeOverlay({ event: { assets }, onHide }: Props) {
  const [size] = useState(() => new Animated.Value(0.8));
  useEffect(() => {
    const motion = Animated.timing(size, { toValue: 1, duration: 1200, easing: Easing.elastic(1), useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [size]);

  return (
    <Touchable activeOpacity={1} accessibilityLabel={translate('vip.vizarir_now')} onPress={onHide} style={[StyleSheet.absoluteFill, styles.overlay]}>
      <NetworkImage uri={assets?.welcomeBackgroundUrl} default={{ image: 'best_kiv_welcome' }} style={StyleSheet.absoluteFill} />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scale: size }] }]}>
        <NetworkImage
          uri={assets?.welcomeIconUrl}
          resizeMode="contain"
          default={{ image: 'best_kiv_welcome_icon' }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  overlay: { zIndex: 2 },
});
