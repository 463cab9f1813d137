import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectAddress } from '@/store/address/address';
import { updateAddress } from '@/store/app/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { KeyboardAvoidingView } from '@/ui/commons/KeyboardAvoidingView';
import { Text } from '@/ui/commons/Text';
import { TextInput } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Changes where the rider finds the customer at the delivery address: floor, gate and the like. */
export function UpdateAddressDetailScreen() {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const address = useSelector(selectAddress);
  const [detail, setDetail] = useState(address.remark || address.addressDetail || '');

  function confirm() {
    const text = detail.trim().toLowerCase();
    dispatch(updateAddress({ address: { ...address, remark: text, addressDetail: text }, eventType: 'default' }));
    NavigationService.back();
  }

  return (
    <View WHITE style={styles.screen}>
      <KeyboardAvoidingView>
        <CustomNavigationBar
          statusBar={{ hidden: true }}
          titleText={translate('title.update_address_detail')}
          leftButton={<Icon name="Close" testID="close_button" onPress={NavigationService.back} />}
        />
        <View style={styles.body}>
          <TextInput
            title3Reg
            testID="address_detail"
            value={detail}
            onChangeText={setDetail}
            placeholder={translate('placeholder.update_address_detail')}
            autoFocus
            autoCorrect={false}
            style={styles.input}
          />
        </View>
        <Touchable MINT_400 testID="confirm" onPress={confirm} style={{ paddingBottom: bottom }}>
          <Text title3Med WHITE style={styles.confirm}>
            {translate('confirm_button')}
          </Text>
        </Touchable>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, padding: 16 },
  input: { height: 44, borderBottomWidth: 1, borderBottomColor: ColorPalette.MINT_400 },
  confirm: { paddingVertical: 14, textAlign: 'center' },
});
