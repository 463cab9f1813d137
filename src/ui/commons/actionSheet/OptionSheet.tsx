import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { hideModal } from '@/platform/actionSheet';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Option = { readonly label: string; readonly onPress: () => void };

/** A few things to choose from, for the sheet from the bottom: `showModal(<OptionSheet options={options} />, { hiddenNavigationBar: true })`. */
export const OptionSheet = ({ options }: { readonly options: readonly Option[] }) => (
  <View role="menu" style={styles.sheet}>
    {[...options, { label: translate('common.cancel'), onPress: undefined }].map(({ label, onPress }) => (
      <Touchable
        key={label}
        accessibilityRole="menuitem"
        style={styles.option}
        onPress={() => {
          hideModal();
          onPress?.();
        }}
      >
        <Text title3Med GREY_900 GREY_500={!onPress}>
          {label}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingTop: 8 },
  option: { height: 56, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_150 },
});
