import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { ReorderMerchant } from '@/model/home/dynamicSection';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { PromoBadge } from '@/ui/Merchant/card/PromoBadge';
import { getFormattedDateString } from '@/utils/date';

const GAP = 12;
const WIDTH = DeviceInitialWidth * 0.885;
/** Including the gap to the next card. */
export const CARD_CONTAINER_WIDTH = WIDTH + GAP;

/** A merchant of an earlier order, with its date. */
export function ReorderMerchantCard({ merchant }: { readonly merchant: ReorderMerchant }) {
  const { id, name, imageUrl, thumbnailImageUrl = imageUrl, provideDiscount, provideCoupon, lastOrderedAt } = merchant;
  const date = getFormattedDateString(lastOrderedAt, 'DD/MM HH:mm');
  function open() {
    sendEvent('Select ReorderSection', { id, from: 'home_reorder_section' });
    NavigationService.navigate('Merchant', { merchantId: id });
  }
  return (
    <Touchable WHITE activeOpacity={0.8} onPress={open} style={styles.card}>
      <MerchantImage uri={thumbnailImageUrl} type="small" resizeMode="cover" style={styles.picture} />
      <View style={styles.words}>
        <Text title4Med GREY_950 numberOfLines={2}>
          {name}
        </Text>
        {date ? (
          <Text captionReg GREY_600 numberOfLines={1}>
            {translate('reorder_section.last_ordered_at', { date })}
          </Text>
        ) : null}
      </View>
      {(provideDiscount || provideCoupon) && <PromoBadge style={styles.badge} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    flexDirection: 'row',
    gap: 12,
    marginRight: GAP,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_200,
  },
  picture: { width: 88, height: 88, borderRadius: 8 },
  words: { flex: 1, justifyContent: 'space-between' },
  badge: { position: 'absolute', top: 12, left: 12 },
});
