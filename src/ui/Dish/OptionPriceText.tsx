import { StyleSheet } from 'react-native';
import { getPriceText } from '@/model/price';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly price: number; readonly originPrice?: number; readonly disabled: boolean };

/** An option's price, and the old one if it is reduced. */
export const OptionPriceText = ({ price, originPrice = 0, disabled }: Props) => {
  const isDiscounted = originPrice !== 0 && originPrice !== price;
  const now = getPriceText(price);
  if (!now) return null;
  return (
    <View style={styles.prices}>
      <Text title4Reg GREY_800 ORANGE_900={isDiscounted} GREY_400={disabled} testID="dishmodal_option_radio_price">
        {now}
      </Text>
      {isDiscounted && <OldPrice GREY_400 text={getPriceText(originPrice)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  prices: { alignItems: 'flex-end' },
});
