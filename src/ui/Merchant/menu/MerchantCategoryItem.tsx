import { useEffect, useEffectEvent, useRef } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import type { MenuGroup } from '@/model/merchant/menu';
import { Image } from '@/ui/commons/Image';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';

/** Leaves a part of the next one visible. */
const LONGEST_CHIP = DeviceInitialWidth * 0.6;

type Props = {
  readonly group: MenuGroup;
  readonly isSelected: boolean;
  /** For the expanded bar; in the normal one the background is white. */
  readonly isFilled?: boolean;
  readonly onPress: (index: number) => void;
  /** Called each time it is selected. */
  readonly onSelect?: (chip: NativeView) => void;
};

/** Scrolls to one group of the menu. */
export function MerchantCategoryItem({ group: { index, title, iconUrl }, isSelected, isFilled = false, onPress, onSelect }: Props) {
  const chip = useRef<NativeView>(null);
  const select = useEffectEvent(() => chip.current && onSelect?.(chip.current));
  useEffect(() => {
    if (isSelected) select();
  }, [isSelected]);

  return (
    <Touchable
      ref={chip}
      WHITE
      GREY_100={isFilled}
      MINT_50={isSelected}
      accessibilityRole="tab"
      aria-selected={isSelected}
      hitSlop={{ top: 6, right: 4, bottom: 6, left: 4 }}
      onPress={() => onPress(index)}
      style={styles.chip}
    >
      {iconUrl ? <Image source={iconUrl} style={styles.icon} /> : null}
      <Text title4Med GREY_800 MINT_800={isSelected} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    maxWidth: LONGEST_CHIP,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    marginHorizontal: 4,
    borderRadius: 16,
  },
  icon: { width: 24, height: 24 },
  title: { flexShrink: 1 },
});
