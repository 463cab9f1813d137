import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { selectRewardCoupon } from '@/store/coupon/coupons';
import { useDispatch, useSelector } from '@/store/hooks';
import { getReward } from '@/store/loyalty/actions';
import { Icon } from '@/ui/commons/Icon';
import { Pulsing } from '@/ui/commons/Pulsing';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { capitalizeWords } from '@/utils/text';

/** Loads the rewards of a stamp card, and shows placeholders until they have come. */
export function RewardCouponPlaceholder() {
  const dispatch = useDispatch();
  const { eventId, rewardCount = 0 } = useSelector(selectRewardCoupon) ?? {};
  useEffect(() => {
    if (eventId) dispatch(getReward(eventId));
  }, [dispatch, eventId]);
  if (!eventId) return null;
  const places = Array.from({ length: rewardCount }, (_, place) => place);
  return places.map((place) => <Placeholder key={place} />);
}

const lines = [
  { top: 0, width: '40%', height: 16 },
  { top: 27, width: '90%', height: 24 },
  { top: 62, width: '90%', height: 24 },
  { bottom: 0, width: '40%', height: 16 },
] as const;

const Placeholder = () => (
  <View WHITE style={styles.card}>
    <View style={styles.ticket}>
      <Pulsing style={styles.lines}>
        {lines.map((line) => (
          <View key={JSON.stringify(line)} GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, line]} />
        ))}
      </Pulsing>
      <Icon name="Info" width={17} height={17} fill={ColorPalette.GREY_300} />
    </View>
    <View style={styles.stub}>
      <Text title4Med MINT_400>
        {capitalizeWords(translate('button.use'))}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { height: 158, flexDirection: 'row', margin: 16, marginTop: 0, borderRadius: 4, overflow: 'hidden' },
  ticket: {
    width: '79%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 16,
    borderLeftWidth: 6,
    borderLeftColor: ColorPalette.MINT_400,
  },
  lines: { flex: 1, height: '100%' },
  line: { position: 'absolute', borderRadius: 3 },
  stub: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: ColorPalette.GREY_300,
  },
});
