import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { openExternalMap } from '@/platform/place/externalMap';
import { DividerLine } from '@/ui/commons/DividerLine';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { RoundButton } from '@/ui/Order/rider/RoundButton';

/** The merchant's address, for a self-pickup. */
export function MerchantDirectionRow({ order }: { readonly order: Order }) {
  const { fromName, fromAddress, fromImageUrl, fromLocation } = order;
  if (isFinished(order)) return null;
  return (
    <View>
      <DividerLine type="separator" />
      <View style={styles.row}>
        <NetworkImage uri={fromImageUrl} default={{ svg: { name: 'Merchant', width: 24, height: 24 } }} style={styles.logo} />
        <View style={styles.words}>
          <Text title4Med GREY_950 numberOfLines={1}>
            {fromName}
          </Text>
          <Text captionReg GREY_600 numberOfLines={1}>
            {fromAddress}
          </Text>
        </View>
        {fromLocation && (
          <RoundButton
            name="Direction"
            label={translate('icon.map')}
            onPress={() => void openExternalMap({ longitude: fromLocation[0], latitude: fromLocation[1] }, fromName)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  logo: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1 },
});
