import { StyleSheet } from 'react-native';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { View } from '@/ui/commons/View';
import { RewardItem } from './RewardItem';

const IMAGE_SIZE = 96;
export const REWARD_ROW_HEIGHT = IMAGE_SIZE + 8;

type Props = { readonly items: readonly GiftHubReward[]; readonly onPress: (reward: GiftHubReward) => void };

/** Two gifts, one above the other. */
export const RewardSection = ({ items: [first, second], onPress }: Props) => (
  <View>
    <RewardItem {...looks} reward={first} divider={second !== undefined} onPress={onPress} />
    <RewardItem {...looks} reward={second} divider={false} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  row: { marginLeft: 16 },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  // Scaling moves the badges away from their corners; this moves them back.
  popular: { left: -4, top: 4, transform: [{ scale: 0.8 }] },
  thirdParty: { transform: [{ translateX: 12 }, { translateY: 7 }, { scale: 0.7 }] },
});

const looks = { style: styles.row, imageStyle: styles.image, popularStyle: styles.popular, thirdPartyStyle: styles.thirdParty };
