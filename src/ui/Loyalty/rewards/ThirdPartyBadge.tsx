import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ThirdPartyRewardTypes } from '@/model/loyalty/giftHub';
import { Picture } from '@/ui/commons/Picture';
import { View } from '@/ui/commons/View';

type Props = { readonly type: string; readonly style?: StyleProp<ViewStyle> };

/** Marks the gifts of other companies, in a corner. */
export const ThirdPartyBadge = ({ type, style }: Props) =>
  type === ThirdPartyRewardTypes.GOTIT ? (
    <View WHITE style={[styles.badge, style]}>
      <Picture name="loyalty_reward_gifthub" width={53} height={27} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: 0, bottom: 0, width: 77, height: 42, paddingTop: 4, paddingLeft: 16, borderTopLeftRadius: 32 },
});
