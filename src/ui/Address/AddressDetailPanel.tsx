import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getCoordinates, withoutPlaceName } from '@/model/address/address';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Text } from '@/ui/commons/Text';
import { TextInput } from '@/ui/commons/TextInput';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { useBottomSpace } from '@/ui/commons/useBottomSpace';
import { View } from '@/ui/commons/View';
import type { PickedAddress } from './usePickedAddress';

type Props = {
  readonly picked: PickedAddress;
  readonly isLoading: boolean;
  readonly onConfirm: () => void;
};

/** The address under the pin, and a field for the floor or gate. */
export function AddressDetailPanel({ picked, isLoading, onConfirm }: Props) {
  const { detail, state, setDetail, retry } = picked;
  const bottom = useBottomSpace();
  const hasPlace = getCoordinates(picked.address) !== undefined;
  const [title, line] = getLines(picked);

  return (
    <View WHITE style={[styles.panel, Shadows.black06Top, { paddingBottom: bottom + 16 }]}>
      <Text captionReg GREY_500>
        {translate('selected_location')}
      </Text>
      <Text title3Med GREY_900 GREY_400={state === 'asking'} numberOfLines={1} testID="feature_address" style={styles.title}>
        {title}
      </Text>
      <Text captionReg GREY_600 GREY_400={state === 'asking'} numberOfLines={1} testID="address" style={styles.line}>
        {line}
      </Text>
      <TextInput
        testID="detail_address"
        value={detail}
        onChangeText={setDetail}
        placeholder={translate('placeholder.address_detail')}
        autoCorrect={false}
        clearButtonMode="while-editing"
        returnKeyType="done"
        style={styles.detail}
      />
      {state === 'failed' ? (
        <AnimatedButton text={translate('retry_button')} onPress={() => void retry()} />
      ) : (
        <AnimatedButton
          testID="confirm_button"
          text={translate('address_confirm_button')}
          disabled={isLoading || state === 'asking' || !hasPlace}
          isLoading={isLoading || state === 'asking'}
          onPress={onConfirm}
        />
      )}
    </View>
  );
}

/** The lines keep their height while the address is loading, so that the map above doesn't move. */
function getLines({ address: { feature = '', address = '' }, state, isConnected }: PickedAddress): [string, string] {
  if (state === 'failed' && !isConnected) return [translate('internet_disconnected'), translate('internet_disconnected_message')];
  if (state === 'failed') return [translate('common.error_title'), translate('common.error_message')];
  if (feature) return [feature, withoutPlaceName(address, feature)];
  if (address || state === 'asking') return [address, ''];
  return [translate('empty.title.search_address'), translate('empty.text.search_address')];
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, paddingTop: 16 },
  title: { minHeight: 22, marginTop: 8 },
  line: { minHeight: 18, marginTop: 2 },
  detail: { height: 44, marginTop: 8, marginBottom: 16, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
});
