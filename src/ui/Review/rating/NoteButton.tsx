import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly note: string; readonly hint: string; readonly onPress: () => void };

/** Shows the comment on the rider, and opens it for editing. */
export const NoteButton = ({ note, hint, onPress }: Props) => (
  <Touchable WHITE onPress={onPress} style={styles.box}>
    <Icon name="Memo" width={20} height={20} fill={ColorPalette.GREY_500} />
    <Text title4Reg GREY_400 GREY_900={note !== ''} numberOfLines={1} style={styles.text}>
      {note || hint}
    </Text>
    {note !== '' && <Icon name="Pencil" width={16} height={16} fill={ColorPalette.GREY_500} />}
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_300,
    borderRadius: 22,
  },
  text: { flex: 1 },
});
