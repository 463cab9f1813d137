import { ScrollView, StyleSheet } from 'react-native';
import type { CollectionGroup, GroupedCollection } from '@/model/home/fixedSections';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { reduceSpace } from '@/utils/text';

type Props = {
  readonly data: CollectionGroup;
  /** The position of the group among home's collections. */
  readonly sectionIndex?: number;
};

/** A group of collections, side by side. */
export function CollectionGroupSection({ data: { theme, collections }, sectionIndex }: Props) {
  const isWide = theme === 'TYPE_A';
  const Card = isWide ? CollectionGroupWideCard : BarStyleCard;
  const open = ({ id, name, description, link }: GroupedCollection, itemIndex: number) => {
    NavigationService.navigate('MerchantList', { path: link });
    sendEvent('Select CollectionGroup', { sectionIndex, type: isWide ? 'TYPE_A' : 'TYPE_B', itemIndex, id, name, ...(isWide && { description }) });
  };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {collections.map((collection, index) => (
        <Card key={collection.id} data={collection} onPress={() => open(collection, index)} />
      ))}
    </ScrollView>
  );
}

type CardProps = { readonly data: GroupedCollection; readonly onPress: () => void };

const CollectionGroupWideCard = ({ data: { imageUrl, name, description }, onPress }: CardProps) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={styles.wideCard}>
    <Image source={imageUrl} accessibilityLabel={name} style={styles.widePicture} />
    {description ? (
      <Text title4Med GREY_950 numberOfLines={1}>
        {description}
      </Text>
    ) : null}
  </Touchable>
);

const BarStyleCard = ({ data: { backgroundImageUrl, name }, onPress }: CardProps) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={styles.bar}>
    {backgroundImageUrl ? (
      <Image source={backgroundImageUrl} style={StyleSheet.absoluteFill} />
    ) : (
      <View MINT_400 style={[StyleSheet.absoluteFill, styles.pill]} />
    )}
    <Text title4Med WHITE numberOfLines={2}>
      {reduceSpace(name, '\n')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  wideCard: { width: 222, gap: 8 },
  widePicture: {
    width: 222,
    height: 110,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ColorPalette.BLACK_BORDER_RGB2,
    backgroundColor: ColorPalette.GREY_100,
  },
  bar: { width: 240, height: 80, justifyContent: 'center', paddingLeft: 72, paddingRight: 16 },
  pill: { borderRadius: 40 },
});
