/*
 * Draws the headline row of a section inside one touchable, choosing between the flash sale header
 * and the text header by `appearance`. The props of the chosen header double as the data of the
 * touchable, and their `style` is laid over the row's own.
 */
import { StyleSheet } from 'react-native';
import type { DynamicSectionHeader as Header, SectionHeaderProps } from '@/model/home/dynamicSection';
import { Icon } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { View } from '@/ui/commons/View';
import { CardTouchable } from './cards/CardTouchable';
import { FlashSaleHeader } from './flashSale/FlashSaleHeader';
import { TextSectionHeader } from './TextSectionHeader';

type Props = Header & { readonly onPress?: (header: SectionHeaderProps) => void; readonly onLongPress?: (header: SectionHeaderProps) => void };

/** The headline of a section: a title, or a flash sale with its remaining time. */
export function DynamicSectionHeader({ onPress, onLongPress, ...header }: Props) {
  // The flash sale branch reads `header.componentProps` again, because checking
  // `header.appearance` narrows that property but not this separate constant.
  const { rightIconHidden, componentProps } = header;
  // The arrow needs a text header, a press handler and no `rightIconHidden`.
  return (
    <CardTouchable<SectionHeaderProps>
      data={componentProps}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.row, toViewStyle(componentProps.style)]}
    >
      <View style={styles.content}>
        {header.appearance === 'flash-sale' ? <FlashSaleHeader {...header.componentProps} /> : <TextSectionHeader {...componentProps} />}
      </View>
      {header.appearance === 'text' && !rightIconHidden && onPress && <Icon name="Arrow" width={24} height={24} fill={ColorPalette.GREY_800} />}
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  content: { flex: 1 },
});
