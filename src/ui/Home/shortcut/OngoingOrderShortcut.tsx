import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUnderWayCount } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { getOngoingOrderList } from '@/store/order/actions';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { glide } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

const HEIGHT = 48 + bottomSpace;
/** Further presses within this time are ignored, in milliseconds. */
const PRESS_PERIOD = 2000;

/** The bar at the lower edge with the number of ongoing orders, which opens their list. */
export function OngoingOrderShortcut() {
  const dispatch = useDispatch();
  const count = useSelector(selectUnderWayCount);
  const [slide] = useState(() => new Animated.Value(0));
  const [bounce] = useState(() => new Animated.Value(0));
  const lastPress = useRef({ at: 0, count: 0 });
  useEffect(() => glide(slide, 1, 400).start(), [slide]);

  function open() {
    const now = Date.now();
    if (lastPress.current.count === count && now - lastPress.current.at < PRESS_PERIOD) return;
    lastPress.current = { at: now, count };
    dispatch(getOngoingOrderList.request());
    sendEvent('Select Ongoing Order Shortcut');
    Animated.sequence([glide(bounce, 5, 150), glide(bounce, 0, 150)]).start(() => NavigationService.navigate('OngoingOrderHistoryContainer'));
  }

  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [HEIGHT, 0] });
  return (
    <Animated.View style={[styles.area, { opacity: slide, transform: [{ translateY }] }]}>
      <Touchable onPress={open} style={styles.bar}>
        <Text captionReg WHITE testID="on_going_order" numberOfLines={1} style={styles.text}>
          {translate('ongoing_shortcut_count.0')}
          <Text captionReg MINT_400>{` ${count} `}</Text>
          {translate(count > 1 ? 'ongoing_shortcut_count.2' : 'ongoing_shortcut_count.1')}
        </Text>
        <Icon name="Arrow" width={24} height={24} fill={ColorPalette.WHITE} />
      </Touchable>
      <Animated.View style={[styles.picture, { transform: [{ translateY: bounce }] }]}>
        <Picture name="img_ongoing_order_shortcut" width={88} height={165} fit="cover" />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, height: HEIGHT },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: HEIGHT,
    paddingLeft: 16,
    paddingRight: 100,
    paddingBottom: bottomSpace,
    backgroundColor: ColorPalette.BLACK_BACKGROUND_TRANSPARENT_90,
  },
  text: { flexShrink: 1 },
  picture: { position: 'absolute', right: 0, bottom: 88 + bottomSpace - 165, pointerEvents: 'none' },
});
