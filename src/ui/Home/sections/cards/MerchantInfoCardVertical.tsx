/*
 * Draws a merchant as an upright card, with its picture above the name and the facts, and the
 * badge over the corner.
 */
import { StyleSheet } from 'react-native';
import type { MerchantItemData } from '@/model/home/dynamicSection';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PromoBadge } from '@/ui/Merchant/card/PromoBadge';
import { type CardProps, CardTouchable } from './CardTouchable';
import { MerchantFacts } from './MerchantFacts';
import { MerchantName } from './MerchantName';
import { MerchantPicture } from './MerchantPicture';

/** A merchant under its picture. */
export function MerchantInfoCardVertical({ data, style, ...touchable }: CardProps<MerchantItemData>) {
  // The size defaults to 100 only when undefined; null or 0 lets the picture fill the card's
  // width.
  const { backgroundType, cardPadding, cardRatio, imageSize = 100, hasPromotion, promoBadgeUrl } = data;
  // The order of the styles decides which ratio holds. The usual one comes before the caller's
  // style, which can replace it, while the item's own cardRatio comes last and wins. A cardRatio
  // of 0 sets neither, so the content decides the height.
  return (
    <CardTouchable
      data={data}
      {...touchable}
      style={[cardRatio === undefined && styles.usual, style, styles.box, cardRatio ? { aspectRatio: cardRatio } : undefined]}
    >
      <View style={[styles.card, { padding: cardPadding ?? 16 }, backgroundType === 'card' && styles.raised]}>
        <MerchantPicture data={data} size={imageSize} />
        <View style={styles.words}>
          <MerchantName data={data} />
          <MerchantFacts data={data} />
        </View>
      </View>
      {hasPromotion && <PromoBadge uri={promoBadgeUrl} width={49} height={20} style={styles.badge} />}
    </CardTouchable>
  );
}

/**
 * At the usual ratio, a card 170 points wide is 234 high.
 */
const styles = StyleSheet.create({
  usual: { aspectRatio: 85 / 117 },
  box: { padding: 4 },
  card: { flexGrow: 1 },
  raised: { backgroundColor: ColorPalette.WHITE, borderRadius: 12, ...Shadows.black02 },
  words: { height: 64, justifyContent: 'space-between' },
  badge: { position: 'absolute', top: 0, left: 0 },
});
