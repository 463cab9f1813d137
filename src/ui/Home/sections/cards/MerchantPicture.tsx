/*
 * Stacks a merchant's picture, the overlay for its closing times and the closed label. Without an
 * image address the picture and the overlay are left out, but the label can still appear.
 */
import { StyleSheet } from 'react-native';
import type { MerchantItemData } from '@/model/home/dynamicSection';
import { View } from '@/ui/commons/View';
import { MerchantClosedTimeOverlay } from '@/ui/Merchant/card/MerchantClosedTimeOverlay';
import { CardPicture } from './CardPicture';
import { MerchantClosedTag } from './MerchantClosedTag';

/** A merchant's picture, and whether it takes orders. */
export const MerchantPicture = ({ data, size }: { readonly data: MerchantItemData; readonly size?: number | null }) => (
  <View style={styles.area}>
    {data.imageUri ? (
      <CardPicture uri={data.imageUri} size={size} ratio={data.imageRatio} shape={data.imageShape} resizeMode={data.resizeMode}>
        <MerchantClosedTimeOverlay merchant={data} />
      </CardPicture>
    ) : null}
    <MerchantClosedTag status={data.checkAvailability} style={styles.tag} />
  </View>
);

/**
 * The margin lies outside the area, so bottom 0 puts the label on the lower edge of the picture,
 * not below the gap.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', marginBottom: 10 },
  tag: { position: 'absolute', bottom: 0 },
});
