import { StyleSheet } from 'react-native';
import type { AddressEntry } from '@/model/address/address';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly entry: AddressEntry;
  readonly showRightIcon: boolean;
  readonly onPress: (entry: AddressEntry) => void;
};

export const AddressItem = ({ entry, showRightIcon, onPress }: Props) => (
  <DataTouchable data={entry} onPress={onPress} testID="address_item" style={styles.row}>
    <Icon name={entry.displayIcon} width={24} height={24} fill={ColorPalette.GREY_600} />
    <View style={styles.texts}>
      <Text title3Med GREY_900 numberOfLines={1}>
        {entry.displayTitle}
      </Text>
      <Text captionReg GREY_600 numberOfLines={1}>
        {entry.displayDetail}
      </Text>
    </View>
    {showRightIcon && <Icon name={entry.displayRightIcon} width={24} height={24} fill={ColorPalette.GREY_400} testID="next_button" />}
  </DataTouchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
});
