import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly label: string; readonly isChosen: boolean; readonly picture?: ReactNode; readonly onPress: () => void };

export const ChoiceRow = ({ label, isChosen, picture, onPress }: Props) => (
  <DataTouchable role="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    {picture}
    <Text title3Reg={!isChosen} title3Med={isChosen} GREY_700 GREY_950={isChosen} style={styles.label}>
      {label}
    </Text>
    {isChosen && <Icon name="Checked" width={24} height={24} />}
  </DataTouchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_200,
  },
  label: { flex: 1 },
});
