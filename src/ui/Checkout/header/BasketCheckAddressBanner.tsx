import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { PermissionStatus } from '@/model/app/permission';
import { selectNearByStatus } from '@/store/address/address';
import { selectLocationPermission } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';
import { useIsSelfPickup } from '@/store/merchant/merchantScreen';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Asks about a delivery address that isn't near the phone, or may not be. */
export function BasketCheckAddressBanner({ merchantId }: { readonly merchantId: string }) {
  const nearness = useSelector(selectNearByStatus);
  const isLocated = useSelector(selectLocationPermission) === PermissionStatus.AUTHORIZED;
  const isPickup = useIsSelfPickup(merchantId);
  if (isPickup || !isLocated || (nearness !== 'Far' && nearness !== 'Unknown')) return null;
  return (
    <>
      <DividerLine type="separator" />
      <View MINT_50 style={styles.band}>
        <Icon name="SmallLocation" fill={ColorPalette.MINT_700} />
        <View style={styles.words}>
          <Text title4Med GREY_950>
            {translate('basket_check_address.0')}
          </Text>
          {nearness === 'Far' && (
            <Text captionReg GREY_700>
              {translate('basket_check_address.1')}
            </Text>
          )}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1, gap: 2 },
});
