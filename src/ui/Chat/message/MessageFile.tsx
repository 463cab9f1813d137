import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import type { MessageProps } from './messageProps';

/** A recording or a document, by its name. */
export const MessageFile = ({ message: { file }, author }: MessageProps) => (
  <View style={styles.file}>
    <Icon name="File" width={24} height={24} fill={ColorPalette.GREY_600} />
    <IntroducedText title3Reg GREY_950 numberOfLines={1} intro={author} text={file?.name ?? ''} style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  file: { flexShrink: 1, maxWidth: 216, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
