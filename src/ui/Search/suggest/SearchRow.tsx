import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly icon: 'Clock' | 'Search'; readonly onPress: () => void; readonly children: ReactNode };

/** A text to search for. */
export const SearchRow = ({ icon, onPress, children }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Icon name={icon} width={18} height={18} fill={ColorPalette.GREY_400} />
    <Text title3Reg GREY_950 numberOfLines={2} style={styles.text}>
      {children}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, paddingVertical: 8 },
  text: { flex: 1 },
});
