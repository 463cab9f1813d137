import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AlertText } from '@/ui/commons/AlertText';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly value?: string;
  readonly placeholder?: string;
  /** Why a new value was refused. */
  readonly error?: string | null;
  /** Shown beside the value. */
  readonly children?: ReactNode;
  readonly onPress: () => void;
};

/** A field of the profile; pressing it opens the form for it. */
export const ProfileRow = ({ title, value, placeholder, error, children, onPress }: Props) => (
  <>
    <DataTouchable onPress={onPress} style={styles.row}>
      <View style={styles.words}>
        <Text title5Med GREY_600>
          {title}
        </Text>
        <View style={styles.value}>
          <Text title3Reg GREY_400 GREY_900={Boolean(value)} style={styles.text}>
            {value || placeholder}
          </Text>
          {children}
        </View>
        {error ? <AlertText captionReg RED_400 text={error} /> : null}
      </View>
      <Icon name="Pencil" width={20} height={20} fill={ColorPalette.GREY_500} />
    </DataTouchable>
    <View GREY_200 style={styles.divider} />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1, gap: 2 },
  value: { minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Without a least width, browsers break a long email address too.
  text: { flexShrink: 1, minWidth: 0 },
  divider: { height: 1, marginHorizontal: 16 },
});
