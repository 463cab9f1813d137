import { StyleSheet } from 'react-native';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { BAR_HEIGHT, barColor } from './bar';

type Props = { readonly title: string; readonly subtitle: string; readonly topInset: number; readonly onClose: () => void };

/** Who has sent the file, and when. */
export const FileViewerHeader = ({ title, subtitle, topInset, onClose }: Props) => (
  <View style={[styles.bar, { height: BAR_HEIGHT + topInset, paddingTop: topInset }]}>
    <LeaveButton name="Close" fill={ColorPalette.WHITE} onPress={onClose} />
    <View style={styles.words}>
      <Text title4Med WHITE role="heading" numberOfLines={1}>
        {title}
      </Text>
      <Text caption2Reg GREY_300 numberOfLines={1}>
        {subtitle}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row', alignItems: 'center', backgroundColor: barColor },
  // As wide as the button on the other side, so that the texts are centred.
  words: { flex: 1, alignItems: 'center', marginRight: 42 },
});
