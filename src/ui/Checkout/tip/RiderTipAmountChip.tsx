import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import type { PictureName } from '@/ui/commons/pictures/scenes';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { numberWithDot } from '@/utils/number';

type Props = {
  /** Undefined for the chip that lets the customer type an amount. */
  readonly amount?: number;
  readonly icon?: PictureName;
  readonly isSelected: boolean;
  readonly onPress: () => void;
  readonly onEdit?: () => void;
};

export const RiderTipAmountChip = ({ amount, icon, isSelected, onPress, onEdit }: Props) => (
  <View style={[styles.chip, isSelected && styles.selected]}>
    <Touchable aria-pressed={isSelected} onPress={onPress} style={[styles.amount, onEdit && styles.besideEdit]}>
      {icon && <Picture name={icon} width={20} height={20} />}
      <Text title4Med GREY_700 MINT_600={isSelected}>
        {amount === undefined ? translate('rider_tip.other_amount') : numberWithDot(amount)}
      </Text>
    </Touchable>
    {onEdit && (
      <Icon
        name="Pencil"
        testID="edit_tip"
        accessibilityLabel={translate('rider_tip.custom_amount_modal.title')}
        width={20}
        height={20}
        fill={isSelected ? ColorPalette.MINT_400 : ColorPalette.GREY_500}
        noPadding
        hitSlop={4}
        onPress={onEdit}
        containerStyle={styles.edit}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: ColorPalette.GREY_300,
    borderRadius: 16,
    backgroundColor: ColorPalette.WHITE,
  },
  amount: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 10 },
  besideEdit: { paddingRight: 4 },
  edit: { marginRight: 10 },
  selected: { borderColor: ColorPalette.MINT_400, backgroundColor: ColorPalette.MINT_50 },
});
