import { StyleSheet } from 'react-native';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getDistanceText } from '@/utils/number';

export function MerchantCard({ merchant: { name, cuisine, imageUrl, thumbnailImageUrl = imageUrl, distance } }: { readonly merchant: MerchantDoc }) {
  return (
    <View style={styles.card}>
      <NetworkImage uri={thumbnailImageUrl} default={placeholder} style={styles.picture} />
      <View style={styles.words}>
        <Text title3Med GREY_950 numberOfLines={2}>
          {name}
        </Text>
        <Text captionReg GREY_600 numberOfLines={1}>
          {cuisine}
        </Text>
        {distance !== undefined && (
          <Text captionReg GREY_500>
            {getDistanceText(distance)}
          </Text>
        )}
      </View>
    </View>
  );
}

const placeholder = { svg: { name: 'Logo', width: 48, height: 10, fill: ColorPalette.GREY_300 } } as const;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: 88, height: 88, borderRadius: 8, backgroundColor: ColorPalette.GREY_100 },
  words: { flex: 1, gap: 4 },
});
