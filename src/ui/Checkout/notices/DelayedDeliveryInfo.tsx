import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DeliveryType } from '@/model/merchant/merchant';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Shown for merchants that begin to cook only after an order. */
export function DelayedDeliveryInfo({ merchantId }: { readonly merchantId: string }) {
  if (useMerchantInfo(merchantId)?.deliveryType !== DeliveryType.DELAYED) return null;
  return (
    <View WHITE style={styles.band}>
      <View GREY_200 style={styles.box}>
        <Icon name="HourGlass" width={20} height={20} fill={ColorPalette.GREY_800} />
        <Text captionReg GREY_800 style={styles.words}>
          {translate('delayed_delivery_info')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingTop: 16 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32, paddingHorizontal: 12, paddingVertical: 6, borderRadius: 8 },
  words: { flex: 1 },
});
