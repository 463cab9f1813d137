import { useEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { useNativeDriver } from '@/ui/commons/motion';
import type { OrderedDishes } from '@/ui/Merchant/dish/orderedDishes';
import { DishSearchPanel } from './DishSearchPanel';

type Props = {
  readonly merchant: MerchantRecord;
  readonly isOpen: boolean;
  readonly orderedDishes?: OrderedDishes;
  readonly cartToastHeight?: number;
  readonly onPressItem?: (dish: DishRecord) => void;
  readonly onPressClose: () => void;
};

/** The search in the menu, above the merchant's page. Closing it clears the text and the results. */
export function MerchantDishSearch({ isOpen, ...panel }: Props) {
  const [openness] = useState(() => new Animated.Value(0));
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);

  useEffect(() => {
    if (!isOpen) Keyboard.dismiss();
    const motion = Animated.timing(openness, { toValue: isOpen ? 1 : 0, duration: 200, useNativeDriver });
    motion.start(({ finished }) => finished && !isOpen && setIsThere(false));
    return () => motion.stop();
  }, [openness, isOpen]);

  if (!isThere) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, !isOpen && styles.closing, { opacity: openness }]}>
      <DishSearchPanel {...panel} openness={openness} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  closing: { pointerEvents: 'none' },
});
