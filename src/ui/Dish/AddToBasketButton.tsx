import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import type { QuantityLimit } from '@/model/basket/limits';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { DishLimitInfo } from './DishLimitInfo';

type Props = {
  readonly itemCount: number;
  /** The text of the button: what it does, or why it is disabled. */
  readonly buttonText: string;
  readonly priceText: string;
  readonly isDisabled: boolean;
  /** The merchant is still loading, so it isn't known whether it takes orders. */
  readonly isLoading: boolean;
  /** The limit that the customer has reached. */
  readonly limit?: QuantityLimit;
  readonly onAddToBasket: () => void;
  /** Shown beside the button. */
  readonly children: ReactNode;
};

/** The panel at the lower edge of a dish: quantity, price, and the button to the basket. */
export function AddToBasketButton({ itemCount, buttonText, priceText, isDisabled, isLoading, limit, onAddToBasket, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const price = priceText && !isDisabled && itemCount > 0 ? translate('dish_price', { price: priceText }) : '';
  return (
    <View WHITE style={[styles.panel, { paddingBottom: bottom || 32 }]}>
      {limit && <DishLimitInfo limit={limit} />}
      <View style={styles.row}>
        {children}
        <AnimatedButton
          testID={buttonText + price}
          accessibilityLabel={buttonText + price}
          text={`${buttonText} ${price}`.trim()}
          disabled={isDisabled}
          isLoading={isLoading}
          disabledBackgroundColor={ColorPalette.DISABLED}
          defaultBackgroundColor={itemCount > 0 ? ColorPalette.MINT_400 : ColorPalette.RED_400}
          onPress={onAddToBasket}
          containerStyle={styles.button}
          style={styles.content}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...Shadows.black06Top, paddingTop: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { flex: 1 },
  content: { paddingHorizontal: 8 },
});
