import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { DynamicSectionModel, DynamicSectionHeader as Header, SectionHeaderProps } from '@/model/home/dynamicSection';
import type { ServerStyle } from '@/model/home/serverView';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Carousel } from '@/ui/commons/list/Carousel';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { View } from '@/ui/commons/View';
import { DynamicSectionHeader } from './DynamicSectionHeader';
import { SectionGrid } from './SectionGrid';
import { SectionItemList } from './SectionItemList';
import { type ItemHandler, SectionItemRenderer } from './SectionItemRenderer';

type Props = DynamicSectionModel & {
  readonly onItemPress?: ItemHandler;
  readonly onItemLongPress?: ItemHandler;
  /** Called for a press on the headline, or on the last item, which leads to all items. */
  readonly onHeaderPress?: (header: SectionHeaderProps) => void;
  readonly onHeaderLongPress?: (header: SectionHeaderProps) => void;
};

/** A section that the service describes: a headline, and items in the given layout. */
export function DynamicSection({ style, header, onHeaderPress, onHeaderLongPress, ...body }: Props) {
  const openAll = header ? getOpener(header, onHeaderPress, onHeaderLongPress) : undefined;
  // Without `flex`, because a row of the list needs the height of its content.
  const { flex: _, ...ownStyle } = toViewStyle(style) ?? {};
  return (
    <View style={[styles.section, ownStyle]}>
      {header && <DynamicSectionHeader {...header} onPress={openAll} onLongPress={onHeaderLongPress} />}
      <Body {...body} initialWidth={getInnerWidth(style)} openAll={header?.rightIconHidden ? undefined : openAll} />
    </View>
  );
}

/** What a press on a headline does. Undefined without a link. */
function getOpener(header: Header, onPress: Props['onHeaderPress'], onLongPress: Props['onHeaderLongPress']) {
  if (!header.componentProps.link) return undefined;
  if (header.appearance === 'flash-sale') return onPress || onLongPress ? () => openFlashSale(header) : undefined;
  return onPress && (() => onPress(header.componentProps));
}

function openFlashSale({ componentProps: { link = '', isSpecificLayout, data } }: Extract<Header, { appearance: 'flash-sale' }>) {
  NavigationService.navigate('MerchantList', { path: link, isKessaMarket: isSpecificLayout, flashSale: { data } });
  sendEvent('FlashSale View all', { id: data.id, clickPosition: 'listButton' });
}

type BodyProps = Omit<Props, 'style' | 'header'> & { readonly initialWidth: number; readonly openAll?: () => void };

function Body({ appearance, items = [], openAll, ...properties }: BodyProps) {
  const { onItemPress, onItemLongPress, initialWidth, numberOfColumns } = properties;
  const [first] = items;
  if (!first) return null;
  switch (appearance) {
    case 'carousel':
      return (
        <Carousel
          items={items}
          renderItem={(item, index) => <SectionItemRenderer item={item} index={index} onPress={onItemPress} onLongPress={onItemLongPress} />}
          {...properties}
        />
      );
    case 'horizontal-list':
      return <SectionItemList items={items} footer={openAll && <SeeAll onPress={openAll} />} {...properties} />;
    case 'block':
      return <SectionItemRenderer item={first} onPress={onItemPress} onLongPress={onItemLongPress} />;
    case 'grid':
      return <SectionGrid items={items} {...properties} numberOfColumns={numberOfColumns} />;
    default:
      return <SectionGrid items={items} {...properties} initialWidth={initialWidth} numberOfRows={1} numberOfColumns={1} />;
  }
}

const SeeAll = ({ onPress }: { readonly onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.seeAll}>
    <Icon name="Forward" width={20} height={20} fill={ColorPalette.MINT_500} />
    <Text title4Med MINT_500>
      {translate('main_see_all')}
    </Text>
  </Touchable>
);

/** The width for the items, calculated from the style before the section is measured. */
function getInnerWidth(style: ServerStyle = {}) {
  const read = (side: string, edge: 'margin' | 'padding') => Number(style[`${edge}${side}`] ?? style[`${edge}Horizontal`] ?? style[edge] ?? 0) || 0;
  return DeviceInitialWidth - read('Left', 'margin') - read('Right', 'margin') - read('Left', 'padding') - read('Right', 'padding');
}

const styles = StyleSheet.create({
  section: { alignItems: 'stretch' },
  seeAll: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
});
