import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly label: string;
  /** Only one of the options can be chosen. */
  readonly isRadioBox: boolean;
  readonly isSelected: boolean;
  readonly onPress: () => void;
};

export function OptionRow({ label, isRadioBox, isSelected, onPress }: Props) {
  return (
    <Touchable accessibilityRole={isRadioBox ? 'radio' : 'checkbox'} aria-checked={isSelected} onPress={onPress} style={styles.row}>
      <Text title3Reg GREY_900 style={styles.label}>
        {label}
      </Text>
      <View style={styles.box}>{isRadioBox ? <RadioIcon isSelected={isSelected} /> : <CheckIcon isSelected={isSelected} />}</View>
    </Touchable>
  );
}

type IconProps = { readonly isSelected: boolean };

const RadioIcon = ({ isSelected }: IconProps) =>
  isSelected ? (
    <Icon name="RadioBoxSelected" width={24} height={24} fill={ColorPalette.MINT_500} />
  ) : (
    <Icon name="RadioBoxUnselected" width={20} height={20} />
  );

const CheckIcon = ({ isSelected }: IconProps) => (
  <Icon name={isSelected ? 'CheckBoxSelected' : 'CheckBoxUnselected'} width={24} height={24} fill={isSelected ? ColorPalette.MINT_500 : undefined} />
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  label: { flex: 1 },
  box: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
