import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly icon: IconName;
  readonly title: string;
  /** Shown at the right end. */
  readonly suffixTitle?: ReactNode;
  /** False for the last row of a group. */
  readonly hasDivider?: boolean;
  readonly onPress: () => void;
  readonly testID?: string;
};

/** A row of the customer's own page. */
export const ListCard = ({ icon, title, suffixTitle, hasDivider = true, onPress, testID }: Props) => (
  <>
    <DataTouchable testID={testID} onPress={onPress} style={styles.row}>
      <Icon name={icon} width={24} height={24} fill={ColorPalette.GREY_800} />
      <Text title3Reg GREY_950 style={styles.title}>
        {title}
      </Text>
      {suffixTitle}
    </DataTouchable>
    {hasDivider && <View GREY_200 style={styles.divider} />}
  </>
);

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  title: { flex: 1 },
  divider: { height: 1, marginHorizontal: 16 },
});
