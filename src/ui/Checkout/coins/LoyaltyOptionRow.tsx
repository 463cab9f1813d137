import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type LoyaltyConversionOption, transformCoins } from '@/model/loyalty/loyalty';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly item: LoyaltyConversionOption;
  readonly isSelected: boolean;
  readonly onPress: (option: LoyaltyConversionOption) => void;
};

/** One discount, and the coins that it costs. */
export function LoyaltyOptionRow({ item, isSelected, onPress }: Props) {
  const { name, points, isAvailable, needMorePoints } = item;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={!isAvailable}
      onPress={() => onPress(item)}
      style={[styles.row, isAvailable ? styles.available : styles.unavailable, isSelected && styles.selected]}
    >
      <View style={styles.line}>
        <Text title3Med GREY_950 GREY_500={!isAvailable} MINT_600={isSelected} style={styles.name}>
          {name}
        </Text>
        <Text title4Med GREY_700 GREY_500={!isAvailable} MINT_600={isSelected}>
          {translate('loyalty.order_payment.loyalty_container.coins_reward', { coins: transformCoins(points) })}
        </Text>
      </View>
      {needMorePoints > 0 && (
        <Text captionReg GREY_500>
          {translate('loyalty.order_payment.loyalty_container.need_more_point', { needMorePoints: transformCoins(needMorePoints) })}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, padding: 16, borderWidth: 2, borderRadius: 8 },
  available: { ...Shadows.black02, borderColor: ColorPalette.GREY_200, backgroundColor: ColorPalette.WHITE },
  unavailable: { borderColor: ColorPalette.GREY_200, backgroundColor: ColorPalette.GREY_200 },
  selected: { borderColor: ColorPalette.MINT_400 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
