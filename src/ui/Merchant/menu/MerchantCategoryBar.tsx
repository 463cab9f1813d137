import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type View as NativeView, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MenuGroup } from '@/model/merchant/menu';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { BAR_HEIGHT } from '@/ui/Merchant/layout';
import { MerchantCategoryItem } from './MerchantCategoryItem';

/** The bar waits until the menu stops scrolling, instead of following each group that it passes. In milliseconds. */
const REST = 100;
const MARGIN = 8;

export type CategoryBarRef = { readonly select: (index: number) => void };

type Props = {
  readonly ref: Ref<CategoryBarRef>;
  readonly groups: readonly MenuGroup[];
  /** Null for merchants whose groups fit into one line. */
  readonly onExpand: ((isExpanded: boolean) => void) | null;
  readonly isExpanded: boolean;
  readonly onPressCategory: (index: number) => void;
};

/** The groups of the menu side by side. The visible one is selected and kept in view. */
export function MerchantCategoryBar({ ref, groups, isExpanded, onExpand, onPressCategory }: Props) {
  const [selected, setSelected] = useState(0);
  const line = useRef<ScrollView>(null);
  const row = useRef<NativeView>(null);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  useImperativeHandle(ref, () => ({
    select(index) {
      clearTimeout(waiting.current);
      waiting.current = setTimeout(() => {
        // While the bar is expanded, the menu is scrolling to the chosen group, so the selection stays.
        if (line.current) setSelected(index);
      }, REST);
    },
  }));
  function reveal(chip: NativeView) {
    if (row.current) chip.measureLayout(row.current, (x) => line.current?.scrollTo({ x: x - MARGIN, animated: true }));
  }

  const toggle = onExpand && (
    <Icon
      name="Arrow"
      width={26}
      height={26}
      fill={isExpanded ? ColorPalette.GREY_950 : ColorPalette.GREY_600}
      noPadding
      testID="button_menu"
      accessibilityLabel={translate('menu')}
      onPress={() => onExpand(!isExpanded)}
      containerStyle={[styles.toggle, { transform: [{ rotate: isExpanded ? '-90deg' : '90deg' }] }]}
    />
  );
  return (
    <View WHITE style={styles.area}>
      <View style={styles.bar}>
        {isExpanded ? (
          <Text title3Med GREY_950 style={styles.title}>
            {translate('menu')}
          </Text>
        ) : (
          <ScrollView ref={line} horizontal showsHorizontalScrollIndicator={false} role="tablist">
            <View ref={row} style={styles.line}>
              {groups.map((group) => (
                <MerchantCategoryItem
                  key={group.index}
                  group={group}
                  isSelected={group.index === selected}
                  onPress={onPressCategory}
                  onSelect={reveal}
                />
              ))}
            </View>
          </ScrollView>
        )}
        {toggle}
      </View>
      <CollapsibleView collapsed={!isExpanded}>
        <ScrollView style={styles.grid} contentContainerStyle={styles.cells}>
          {groups.map((group) => (
            <MerchantCategoryItem key={group.index} group={group} isSelected={group.index === selected} isFilled onPress={onPressCategory} />
          ))}
        </ScrollView>
      </CollapsibleView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: Shadows.type2,
  bar: { height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  line: { height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: MARGIN / 2 },
  title: { flex: 1, paddingHorizontal: 16 },
  toggle: { width: BAR_HEIGHT, height: BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  grid: { maxHeight: DeviceInitialHeight / 2 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 12, paddingTop: 5, paddingBottom: 16 },
});
