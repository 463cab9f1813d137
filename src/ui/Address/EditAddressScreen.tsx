import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getAddressSummary, getAddressTitle, getCoordinates, type SectionAddress } from '@/model/address/address';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import {
  addUserAddress,
  deleteUserAddress,
  resetEditAddressScreen,
  setEditAddressScreen,
  updateEditAddressScreen,
  updateUserExistedAddress,
} from '@/store/address/actions';
import {
  selectEditAddressScreenAddress,
  selectEditAddressScreenIsUpdated,
  selectEditAddressScreenIsUpdating,
} from '@/store/address/editAddressScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { Icon } from '@/ui/commons/Icon';
import { Screen } from '@/ui/commons/Screen';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { TextField } from '@/ui/commons/TextField';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useLeave } from '@/ui/commons/useLeave';
import { useOnLeave, useOnOpen } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';

/** Saves an address under a name, changes it or removes it. */
export function EditAddressScreen() {
  const dispatch = useDispatch();
  const { initialAddress } = useRouteParams<'EditAddressScreen'>();
  const address = useSelector(selectEditAddressScreenAddress);
  const isUpdating = useSelector(selectEditAddressScreenIsUpdating);
  const isUpdated = useSelector(selectEditAddressScreenIsUpdated);
  const leave = useEffectEvent(useLeave());

  useOnOpen(() => dispatch(setEditAddressScreen(initialAddress ?? {})));
  useOnLeave(() => dispatch(resetEditAddressScreen()));
  useEffect(() => {
    if (isUpdated) leave();
  }, [isUpdated]);

  const isSaved = initialAddress !== undefined && getCoordinates(initialAddress) !== undefined;
  const hasFixedTitle = address.addressType === 'home' || address.addressType === 'work';
  const title = address.title?.trim();
  const place = getPlaceText(address);

  function save() {
    const trimmed = { ...address, title, remark: address.remark?.trim() };
    dispatch(isSaved ? updateUserExistedAddress(trimmed) : addUserAddress.request(trimmed));
  }

  return (
    <Screen title={translate('add_address.edit_title')} hasLine={false} isLoading={isUpdating} dim>
      <ScrollView keyboardShouldPersistTaps="handled" {...dragHidesKeyboard}>
        <View style={styles.fields}>
          <TextField
            title={`${translate('edit_address.title')}*`}
            placeholder={hasFixedTitle ? getAddressTitle(address) : translate('edit_address.title_placeholder')}
            value={hasFixedTitle ? '' : address.title}
            editable={!hasFixedTitle}
            autoFocus={false}
            onChangeText={(text) => dispatch(updateEditAddressScreen({ title: text }))}
          />
          <Touchable testID="address_field" onPress={() => NavigationService.navigate('AddAddressScreen')}>
            <View style={styles.place}>
              <TextField
                title={translate('edit_address.address')}
                placeholder={translate('edit_address.address')}
                value={place}
                editable={false}
                autoFocus={false}
                multiline
                textfieldStyle={styles.placeText}
              />
            </View>
            <Icon name="Arrow" width={24} height={24} fill={ColorPalette.GREY_400} containerStyle={styles.arrow} />
          </Touchable>
          <TextField
            title={translate('edit_address.remarks')}
            placeholder={translate('edit_address.remarks_placeholder')}
            value={address.remark}
            autoFocus={false}
            onChangeText={(text) => dispatch(updateEditAddressScreen({ remark: text }))}
          />
        </View>
        <SectionSeparator />
        {isSaved && <RemoveButton addressId={address.id ?? ''} />}
      </ScrollView>
      <ButtonArea>
        <AnimatedButton
          text={translate(isSaved ? 'edit_address.save_button' : 'edit_address.add_button')}
          disabled={!title || !place || !getCoordinates(address)}
          onPress={save}
        />
      </ButtonArea>
    </Screen>
  );
}

function RemoveButton({ addressId }: { readonly addressId: string }) {
  const dispatch = useDispatch();

  async function remove() {
    const isSure = await ask({
      title: translate('alert.title.delete_address'),
      message: translate('alert.message.delete_address'),
      cancel: translate('alert.button.cancel'),
      confirm: translate('common.ok'),
    });
    if (isSure) dispatch(deleteUserAddress.request(addressId));
  }

  return (
    <Touchable testID="remove_address" onPress={() => void remove()} style={styles.remove}>
      <Icon name="Trash" width={24} height={24} fill={ColorPalette.RED_400} />
      <Text title3Med RED_400>
        {translate('edit_address.remove_address')}
      </Text>
    </Touchable>
  );
}

const getPlaceText = (address: SectionAddress) => (address.address ? getAddressSummary(address) : (address.feature ?? ''));

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
  place: { pointerEvents: 'none' },
  placeText: { paddingRight: 32 },
  // In the middle of the address, however many lines it has.
  arrow: { position: 'absolute', top: 23, right: -4, bottom: 23, justifyContent: 'center' },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 16 },
});
