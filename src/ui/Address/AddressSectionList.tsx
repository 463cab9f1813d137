import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type AddressEntry, type AddressSection, getCoordinates } from '@/model/address/address';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { deleteLocalStorageAddress } from '@/store/address/actions';
import { selectLimitForSavedAddresses } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { AddressItem } from './AddressItem';

type Props = {
  readonly sections: readonly AddressSection[];
  /** Without this, pressing an address opens it for editing. */
  readonly onSelect?: (entry: AddressEntry) => void;
};

/** The saved and the recent addresses. */
export function AddressSectionList({ sections, onSelect }: Props) {
  const limit = useSelector(selectLimitForSavedAddresses);
  const edit = (entry: AddressEntry) => NavigationService.navigate('EditAddressScreen', { initialAddress: entry });

  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...dragHidesKeyboard} contentContainerStyle={styles.list}>
      {sections.map(({ title, type, data }) => (
        <View key={type} WHITE>
          <View style={styles.header}>
            <Text title5Med GREY_600>
              {title}
            </Text>
            {type === 'recent' ? <ClearButton /> : onSelect ? <EditButton /> : <Text title5Med GREY_600>{`${data.length}/${limit}`}</Text>}
          </View>
          {data.map((entry, index) => {
            const isEmpty = getCoordinates(entry) === undefined;
            return (
              <AddressItem
                key={entry.id ?? `${type}${index}`}
                entry={entry}
                showRightIcon={!onSelect || (type === 'my' && isEmpty)}
                onPress={onSelect && !isEmpty ? onSelect : edit}
              />
            );
          })}
          {type === 'my' && data.length < limit && <AddAddressButton />}
        </View>
      ))}
    </ScrollView>
  );
}

const EditButton = () => (
  <Touchable onPress={() => NavigationService.navigate('MyAddressScreen')} hitSlop={16}>
    <Text title5Med MINT_500>
      {translate('address_edit_button')}
    </Text>
  </Touchable>
);

function ClearButton() {
  const dispatch = useDispatch();
  return (
    <Touchable
      hitSlop={16}
      onPress={() => {
        dispatch(deleteLocalStorageAddress());
        sendEvent('Delete Localstorage Address');
      }}
    >
      <Text title5Med MINT_500>
        {translate('address_clear_button')}
      </Text>
    </Touchable>
  );
}

const AddAddressButton = () => (
  <Touchable onPress={() => NavigationService.navigate('EditAddressScreen')} style={styles.add}>
    <Icon name="AddressPlus" width={24} height={24} />
    <Text title3Med MINT_500>
      {translate('add_address_button')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  list: { gap: 8, paddingBottom: 24 },
  header: {
    // The touch area of its button reaches over the first address.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 6,
  },
  add: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
});
