import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import type { DishRecord } from '@/model/merchant/dish';
import type { MenuGroup } from '@/model/merchant/menu';
import { searchMenu } from '@/model/merchant/menuSearch';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { Backdrop } from '@/ui/commons/Backdrop';
import { DividerLine } from '@/ui/commons/DividerLine';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useAutoFocusTextInput } from '@/ui/commons/useAutoFocusTextInput';
import { View } from '@/ui/commons/View';
import type { OrderedDishes } from '@/ui/Merchant/dish/orderedDishes';
import { DishSearchResult } from './DishSearchResult';

/** The menu is searched after this pause in typing, in milliseconds. */
const PAUSE = 300;
const SEARCHBAR_HEIGHT = 44;

type Props = {
  readonly merchant: MerchantRecord;
  /** From 0, closed, to 1. */
  readonly openness: Animated.Value;
  readonly orderedDishes?: OrderedDishes;
  readonly cartToastHeight?: number;
  readonly onPressItem?: (dish: DishRecord) => void;
  readonly onPressClose: () => void;
};

export function DishSearchPanel({ merchant, openness, onPressClose, ...result }: Props) {
  const { top } = useSafeAreaInsets();
  const [text, setText] = useState('');
  /** Null until the first search. */
  const [found, setFound] = useState<{ readonly text: string; readonly groups: readonly MenuGroup[] } | null>(null);
  const input = useRef<TextInputRef>(null);
  useAutoFocusTextInput(input);

  const typed = text.trim();

  function type(changed: string) {
    setText(changed);
    if (changed.trim() === '') setFound(null);
  }
  useEffect(() => {
    if (typed === '') return;
    const timer = setTimeout(() => setFound({ text: typed, groups: searchMenu(merchant, typed) }), PAUSE);
    return () => clearTimeout(timer);
  }, [merchant, typed]);

  const barHeight = top + SEARCHBAR_HEIGHT;
  const translateY = openness.interpolate({ inputRange: [0, 1], outputRange: [-barHeight, 0] });
  return (
    <View style={styles.panel}>
      <Animated.View style={[styles.bar, { height: barHeight, paddingTop: top, transform: [{ translateY }] }]}>
        <Icon name="Search" width={17} height={17} fill={ColorPalette.GREY_500} />
        <TextInput
          ref={input}
          title3Reg
          testID="search_dish"
          value={text}
          onChangeText={type}
          placeholder={translate('placeholder.search_dish')}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          style={styles.input}
        />
        {text !== '' && <Icon name="Delete" width={24} height={24} noPadding hitSlop={10} testID="clear" onPress={() => type('')} />}
        <Touchable onPress={onPressClose} hitSlop={{ top: 12, right: 16, bottom: 12 }}>
          <Text title3Reg MINT_400>
            {translate('common.cancel')}
          </Text>
        </Touchable>
      </Animated.View>
      <View WHITE>
        <DividerLine />
      </View>
      {!found && (
        <View style={[styles.panel, styles.dim]}>
          <Backdrop onPress={onPressClose} />
        </View>
      )}
      {found?.groups.length === 0 && (
        <View WHITE style={styles.panel}>
          <EmptyView imageUri="img_order_history_non_history_cat" titleKey="empty.title.dish_search" textKey="empty.text.dish_search" />
        </View>
      )}
      {found && found.groups.length > 0 && <DishSearchResult key={found.text} {...result} groups={found.groups} highlightText={typed} />}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, backgroundColor: ColorPalette.WHITE },
  input: { flex: 1, height: '100%', lineHeight: undefined },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
