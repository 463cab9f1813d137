import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly ref: Ref<TextInputRef>;
  readonly keyword: string;
  readonly onChange: (keyword: string) => void;
  readonly onPressMap: () => void;
};

export const AddressSearchBar = ({ ref, keyword, onChange, onPressMap }: Props) => (
  <View style={styles.bar}>
    <View GREY_150 style={styles.field}>
      <Icon name="Search" width={17} height={17} fill={ColorPalette.GREY_500} />
      <TextInput
        ref={ref}
        testID="search_keyword"
        title3Reg
        value={keyword}
        onChangeText={onChange}
        onSubmitEditing={() => keyword && onChange(keyword)}
        placeholder={translate('placeholder.search_address')}
        returnKeyType="search"
        autoCorrect={false}
        autoCapitalize="none"
        style={styles.input}
      />
      {keyword !== '' && <Icon name="Delete" width={24} height={24} noPadding hitSlop={10} testID="clear" onPress={() => onChange('')} />}
    </View>
    <Icon name="Map" width={24} height={24} testID="map_button" onPress={onPressMap} />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 3 },
  field: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderRadius: 8 },
  input: { flex: 1, height: '100%', lineHeight: undefined },
});
