import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getAddressSummary, getAddressTitle } from '@/model/address/address';
import { ErrorCode, getRefusalCode } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { openAboveCheckout } from '@/navigation/openAboveCheckout';
import { selectSubAddressText } from '@/store/address/address';
import { selectNamedAddress, selectRiderNote } from '@/store/address/addressScreen';
import { selectCheckoutError } from '@/store/checkout/checkout';
import { useSelector } from '@/store/hooks';
import { ProblemLine } from '@/ui/Checkout/notices/ProblemLine';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The delivery address: its saved name, the street, and the floor or gate. */
export function CheckoutAddressInfo() {
  const address = useSelector(selectNamedAddress);
  const street = useSelector(selectSubAddressText);
  const remark = useSelector(selectRiderNote);
  const error = useSelector(selectCheckoutError);

  return (
    <>
      <Touchable testID="address" onPress={() => openAboveCheckout('Address')} style={styles.place}>
        <View style={styles.words}>
          <Text title3Med GREY_950 numberOfLines={2}>
            {getAddressTitle(address)}
          </Text>
          {street ? (
            <Text captionReg GREY_700 numberOfLines={1}>
              {address.title ? getAddressSummary(address) : street}
            </Text>
          ) : null}
        </View>
        <Icon name="Arrow" width={20} height={20} fill={ColorPalette.GREY_700} />
      </Touchable>
      {error && getRefusalCode(error) === ErrorCode.NOT_AVAILABLE ? <ProblemLine text={translate('checkout_page.title_unreachable')} /> : null}
      <Touchable
        testID="address_detail"
        hitSlop={{ top: 4, right: 8, bottom: 16, left: 8 }}
        onPress={() => NavigationService.navigate('UpdateAddressDetail')}
        style={styles.detail}
      >
        <Text captionReg GREY_500 numberOfLines={1}>
          {remark || translate('placeholder.address_detail')}
        </Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2 },
  detail: { minHeight: 24, justifyContent: 'center' },
});
