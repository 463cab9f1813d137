import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectAddress } from '@/store/address/address';
import { selectRiderNote } from '@/store/address/addressScreen';
import { updateAddress } from '@/store/app/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { TextInput } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Changes the floor, gate or other details of the delivery address. */
export function UpdateAddressDetailScreen() {
  const dispatch = useDispatch();
  const address = useSelector(selectAddress);
  const note = useSelector(selectRiderNote);
  const [typed, setTyped] = useState<string>();
  const detail = typed ?? note;

  function confirm() {
    const text = detail.trim().toLowerCase();
    // What is typed no longer follows the saved address.
    if (text !== note.trim().toLowerCase())
      dispatch(updateAddress({ address: { ...address, remark: text, addressDetail: text }, eventType: 'default' }));
    NavigationService.back();
  }

  return (
    <Screen title={translate('title.update_address_detail')} leave="Close" hasLine={false}>
      <View style={styles.body}>
        <TextInput
          title3Reg
          testID="address_detail"
          value={detail}
          onChangeText={setTyped}
          placeholder={translate('placeholder.update_address_detail')}
          autoFocus
          autoCorrect={false}
          style={styles.input}
        />
      </View>
      <ButtonArea>
        <AnimatedButton testID="confirm_button" text={translate('confirm_button')} onPress={confirm} />
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, padding: 16 },
  input: { height: 44, borderBottomWidth: 1, borderBottomColor: ColorPalette.MINT_400 },
});
