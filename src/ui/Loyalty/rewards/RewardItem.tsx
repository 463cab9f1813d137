import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PopularBadge } from './PopularBadge';
import { RewardPrice } from './RewardPrice';
import { ThirdPartyBadge } from './ThirdPartyBadge';

type Props = {
  readonly reward?: GiftHubReward;
  readonly onPress: (reward: GiftHubReward) => void;
  /** Draws a line under the words. */
  readonly divider?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly imageStyle?: StyleProp<ViewStyle>;
  readonly popularStyle?: StyleProp<ViewStyle>;
  readonly thirdPartyStyle?: StyleProp<ViewStyle>;
};

/** A gift in a list, with its price. */
export function RewardItem({ reward, onPress, divider = true, style, imageStyle, popularStyle, thirdPartyStyle }: Props) {
  if (!reward) return null;
  return (
    <Touchable activeOpacity={0.8} onPress={() => onPress(reward)} style={[styles.row, style]}>
      <View GREY_100 style={[styles.image, imageStyle]}>
        <NetworkImage uri={reward.asset?.imageUrl} default={{ color: ColorPalette.GREY_100 }} style={StyleSheet.absoluteFill} />
        <ThirdPartyBadge type={reward.type} style={thirdPartyStyle} />
      </View>
      <View style={[styles.words, divider && styles.divider]}>
        <Text title4Med GREY_900 numberOfLines={2}>
          {reward.name}
        </Text>
        <RewardPrice reward={reward} />
      </View>
      {reward.popular && <PopularBadge style={[styles.popular, popularStyle]} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingBottom: 8, outlineOffset: -3 },
  image: { borderRadius: 8, overflow: 'hidden' },
  words: { flex: 1, justifyContent: 'center', gap: 7 },
  divider: { borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  popular: { position: 'absolute', left: 0, top: 0 },
});
