import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { DishRecord } from '@/model/merchant/dish';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { useNativeDriver } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { RecommendedDishItemView } from './RecommendedDishItemView';

type Props = {
  readonly dishes: readonly DishRecord[];
  /** `quickAdd`: the customer has pressed the "add" button, not the card. */
  readonly onDishPressed: (dish: DishRecord, quickAdd: boolean) => void;
};

const CARD_WIDTH = DeviceInitialWidth * 0.69;
const GAP = 16;

/** A row of cards. If one of the last dishes is removed, the row scrolls to the new last one. */
export function RecommendedDishesView({ dishes, onDishPressed }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  const line = useRef<ScrollView>(null);
  const shown = useRef<readonly DishRecord[]>([]);

  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 500, useNativeDriver }).start();
  }, [opacity]);

  useEffect(() => {
    const before = shown.current;
    shown.current = dishes;
    const gone = before.findIndex(({ id }) => !dishes.some((dish) => dish.id === id));
    const isEndGone = dishes.length < before.length && gone >= before.length - 2;
    if (dishes.length === 1) line.current?.scrollTo({ x: 0, animated: true });
    else if (isEndGone) line.current?.scrollTo({ x: (dishes.length - 1) * (CARD_WIDTH + GAP), animated: true });
  }, [dishes]);

  return (
    <Animated.View style={[styles.band, { opacity }]}>
      <Text title2Bold GREY_950 role="heading" testID="title" style={styles.title}>
        {translate('recommended_dishes.title')}
      </Text>
      <ScrollView
        ref={line}
        horizontal
        testID="list"
        scrollEnabled={dishes.length > 1}
        bounces={dishes.length > 1}
        overScrollMode={dishes.length > 1 ? 'auto' : 'never'}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {dishes.map((dish) => (
          <RecommendedDishItemView key={dish.id} item={dish} onPressItem={onDishPressed} style={styles.card} />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: 16, paddingBottom: 11, borderTopWidth: 1, borderTopColor: ColorPalette.GREY_200, backgroundColor: ColorPalette.WHITE },
  title: { marginHorizontal: 16, marginBottom: 12 },
  cards: { paddingLeft: 16 },
  card: { width: CARD_WIDTH, height: 96, marginRight: GAP, marginBottom: 5, borderRadius: 8, ...Shadows.black02 },
});
