/*
 * Draws a merchant as a row, with the picture at the left and the badge, name, description and
 * facts in the remaining width. The picture has either a size in points or a share of the row's
 * width.
 */
import { StyleSheet } from 'react-native';
import type { MerchantItemData } from '@/model/home/dynamicSection';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { PromoBadge } from '@/ui/Merchant/card/PromoBadge';
import { type CardProps, CardTouchable } from './CardTouchable';
import { MerchantFacts } from './MerchantFacts';
import { MerchantName } from './MerchantName';
import { MerchantPicture } from './MerchantPicture';

/** A merchant beside its picture. */
export function MerchantInfoCardHorizontal({ data, ...touchable }: CardProps<MerchantItemData>) {
  // The default of 100 replaces only undefined. A size of null or 0 is kept, and it makes the
  // picture fill a box of 17.07% of the row: about 58 points in a row of 343.
  const { imageSize = 100, hasPromotion, merchantDescription } = data;
  return (
    <CardTouchable data={data} {...touchable}>
      <View style={styles.row}>
        <View style={!imageSize && styles.measuredPicture}>
          <MerchantPicture data={data} size={imageSize} />
        </View>
        <View style={styles.words}>
          {hasPromotion && <PromoBadge width={49} height={20} style={styles.badge} />}
          <MerchantName data={data} />
          {merchantDescription ? (
            <Text captionReg GREY_600 numberOfLines={1} style={styles.description}>
              {merchantDescription}
            </Text>
          ) : null}
          <View style={styles.facts}>
            <MerchantFacts data={data} noRating="--" />
          </View>
        </View>
      </View>
    </CardTouchable>
  );
}

/**
 * The words take the rest of the row through flex, so long texts are cut off there instead of
 * widening the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  measuredPicture: { width: '17.07%' },
  words: { flex: 1 },
  badge: { marginBottom: 8 },
  description: { marginTop: 2 },
  facts: { marginTop: 8 },
});
