/*
 * Draws a dish as a centred picture with its name and price below, inside one pressable area that
 * hands the dish back to the callbacks. The picture's measurements come from the item, and
 * CardPicture fills in those that are missing. An empty name or price is left out, but the room
 * for the words stays the same.
 */
import { StyleSheet } from 'react-native';
import type { DishItemData } from '@/model/home/dynamicSection';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { PromoBadge } from '@/ui/Merchant/card/PromoBadge';
import { CardPicture } from './CardPicture';
import { type CardProps, CardTouchable } from './CardTouchable';

/** A dish under its picture, and what it costs. */
export function DishInfoCard({ data, style, ...touchable }: CardProps<DishItemData>) {
  const { imageUri, imageSize, imageShape, imageRatio, resizeMode, borderHidden, name, price, hasPromotion } = data;
  return (
    <CardTouchable data={data} {...touchable} style={[styles.card, style]}>
      <View style={styles.content}>
        <CardPicture
          uri={imageUri}
          size={imageSize}
          shape={imageShape}
          ratio={imageRatio}
          resizeMode={resizeMode}
          style={[styles.picture, borderHidden && styles.noBorder]}
        />
        <View style={styles.words}>
          {name ? (
            <Text title4Reg GREY_950 numberOfLines={2}>
              {name}
            </Text>
          ) : null}
          {price ? (
            <Text title4Med GREY_950 numberOfLines={1}>
              {price}
            </Text>
          ) : null}
        </View>
      </View>
      {hasPromotion && <PromoBadge width={49} height={20} style={styles.badge} />}
    </CardTouchable>
  );
}

/**
 * The words have a fixed height and are pushed apart, so below a name the price stays at the
 * bottom whether the name takes one line or two. The badge lies outside the layout, so a promotion
 * doesn't move the picture.
 */
const styles = StyleSheet.create({
  card: { padding: 4 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 8 },
  picture: { alignSelf: 'center' },
  noBorder: { borderWidth: 0 },
  words: { height: 58, justifyContent: 'space-between' },
  badge: { position: 'absolute', top: 0, left: 0 },
});
