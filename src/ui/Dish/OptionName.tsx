import { StyleSheet } from 'react-native';
import type { DishOptionItem } from '@/model/merchant/dish';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly item: DishOptionItem; readonly isChosen: boolean; readonly isFaint: boolean; readonly testID: string };

/** An option's name, with a warning if it was chosen before and is sold out now. */
export const OptionName = ({ item: { name, isSoldOut }, isChosen, isFaint, testID }: Props) => (
  <View style={styles.row}>
    {isSoldOut && isChosen && <Icon name="VerifyWarning" fill={ColorPalette.ORANGE_900} />}
    <Text
      title4Reg
      title4Med={isChosen}
      GREY_800
      GREY_950={isChosen}
      GREY_400={isFaint}
      numberOfLines={2}
      testID={testID}
      style={[styles.name, isSoldOut && styles.soldOut]}
    >
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  soldOut: { textDecorationLine: 'line-through' },
});
