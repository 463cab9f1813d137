import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = {
  readonly placeholder: string;
  readonly memo: string;
  readonly onChangeNote: () => void;
  readonly containerStyle?: StyleProp<ViewStyle>;
};

/** The customer's note to the merchant. Pressing it opens the editor. */
export const MemoRow = ({ placeholder, memo, onChangeNote, containerStyle }: Props) => (
  <Touchable testID={memo || placeholder} onPress={onChangeNote} style={[styles.row, containerStyle]}>
    <Icon name="Memo" width={20} height={20} />
    <Text title4Reg GREY_800 GREY_400={memo === ''} numberOfLines={3} style={styles.text}>
      {memo || placeholder}
    </Text>
    {memo !== '' && <Icon name="Pencil" width={24} height={24} fill={ColorPalette.MINT_400} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginTop: -1,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: ColorPalette.GREY_200,
  },
  text: { flex: 1 },
});
