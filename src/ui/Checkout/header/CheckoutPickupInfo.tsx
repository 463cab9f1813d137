import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { openExternalMap } from '@/platform/place/externalMap';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** When and where the customer can pick up the food. */
export function CheckoutPickupInfo({ merchantId }: { readonly merchantId: string }) {
  const merchant = useMerchantInfo(merchantId);
  if (!merchant) return null;
  const { name, address, latitude, longitude, prepareTimeInMinutes } = merchant;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        {prepareTimeInMinutes !== undefined && (
          <Text title3Med GREY_950>
            {translate('merchant_pickup_modal.time_minutes', { eta: prepareTimeInMinutes })}
          </Text>
        )}
        <Text title4Med GREY_950 numberOfLines={1}>
          {name}
        </Text>
        <Text captionReg GREY_700 numberOfLines={1}>
          {address}
        </Text>
      </View>
      <Icon
        name="Direction"
        width={24}
        height={24}
        fill={ColorPalette.MINT_600}
        accessibilityLabel={translate('icon.map')}
        onPress={() => void openExternalMap({ latitude, longitude }, name)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2 },
});
