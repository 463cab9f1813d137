import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { hideModal } from '@/platform/messages/actionSheet';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Option = { readonly label: string; readonly icon?: IconName; readonly onPress: () => void };

/** A list of actions for the sheet from the bottom: `showModal(<OptionSheet options={options} />, { hiddenNavigationBar: true })`. */
export const OptionSheet = ({ options }: { readonly options: readonly Option[] }) => (
  <View role="menu" style={styles.sheet}>
    {[...options, { label: translate('common.cancel'), icon: undefined, onPress: undefined }].map(({ label, icon, onPress }) => (
      <Touchable
        key={label}
        accessibilityRole="menuitem"
        style={styles.option}
        onPress={() => {
          hideModal();
          onPress?.();
        }}
      >
        {icon && <Icon name={icon} width={24} height={24} fill={ColorPalette.MINT_500} />}
        <Text title3Med GREY_900 GREY_500={!onPress}>
          {label}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingTop: 8 },
  option: {
    height: 56,
    flexDirection: 'row',
    gap: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_150,
  },
});
