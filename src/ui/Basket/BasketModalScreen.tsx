import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { FlatList } from '@/ui/commons/list/FlatList';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useLeave } from '@/ui/commons/useLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { BasketLineRow } from './BasketLineRow';
import { CartToast } from './CartToast';
import { useBasket } from './useBasket';

/** Waits until the modal is closing, so that the checkout doesn't open inside it. */
const MODAL_CLOSES = 100;

/** The basket of one merchant, with buttons to change it. It closes when it is empty. */
export function BasketModalScreen() {
  const { merchantId } = useRouteParams<'BasketModal'>();
  const { lines, setQuantity, clear } = useBasket(merchantId);
  const [barHeight, setBarHeight] = useState(0);

  const isEmpty = lines.length === 0;
  const leave = useEffectEvent(useLeave());
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);

  function checkOut() {
    NavigationService.back();
    setTimeout(() => NavigationService.navigate('Basket', { merchantId }), MODAL_CLOSES);
  }

  const clearButton = (
    <Touchable hitSlop={8} onPress={clear} style={styles.clear}>
      <Text title4Med RED_400>
        {translate('basket_clear_button')}
      </Text>
    </Touchable>
  );
  return (
    <Screen title={translate('title.basket')} leave="Close" leaveID="close_modal" buttons={clearButton} containerStyle={styles.body}>
      <FlatList
        data={lines}
        keyExtractor={({ uniqueId }) => uniqueId}
        renderItem={({ item }) => <BasketLineRow merchantId={merchantId} line={item} setQuantity={setQuantity} />}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={<View GREY_200 style={styles.end} />}
        contentContainerStyle={{ paddingBottom: barHeight + 50 }}
      />
      <CartToast type="basket" merchantId={merchantId} onCheckOut={checkOut} onHeightChanged={setBarHeight} />
    </Screen>
  );
}

const Separator = () => (
  <View WHITE style={styles.separator}>
    <View GREY_200 style={styles.end} />
  </View>
);

const styles = StyleSheet.create({
  body: { backgroundColor: ColorPalette.GREY_100 },
  clear: { padding: 16 },
  separator: { paddingHorizontal: 16 },
  end: { height: 1 },
});
