import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly icon: 'PackageOutlined' | 'Scooter' | 'SquarePlusOutlined';
  readonly title: string;
  readonly isProblem?: boolean;
  readonly testID?: string;
  readonly onPress?: () => void;
  /** Shown below the title. */
  readonly children?: ReactNode;
};

/** A row about a parcel. If it can be changed, pressing the row does that. */
export const ExpressRow = ({ icon, title, isProblem = false, testID, onPress, children }: Props) => (
  <Touchable WHITE testID={testID} disabled={!onPress} onPress={onPress} style={styles.row}>
    <Icon name={icon} width={20} height={20} fill={ColorPalette.GREY_500} />
    <View style={styles.words}>
      <Text title4Med GREY_950 RED_600={isProblem} numberOfLines={isProblem ? 2 : 1}>
        {title}
      </Text>
      {children}
    </View>
    {isProblem ? (
      <Icon name="ExclaimationCircleOutlined" width={20} height={20} fill={ColorPalette.RED_600} />
    ) : onPress ? (
      <Icon name="ChevronRight" width={20} height={20} fill={ColorPalette.GREY_500} />
    ) : null}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
});
