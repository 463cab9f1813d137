import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MESSAGE_MEDIA_HEIGHT, MESSAGE_MEDIA_WIDTH, type MessageProps } from './messageProps';
import { useFileAddress } from './useFileAddress';

export const MessageImage = (properties: MessageProps) => (
  <View accessible role="img" accessibilityLabel={`${properties.author} ${translate('chat.photo')}`}>
    <NetworkImage uri={useFileAddress(properties)} retry={1} default={{ svg: placeholder }} style={styles.picture} />
  </View>
);

const placeholder = { name: 'PhotoLibrary', width: 48, height: 48, fill: ColorPalette.GREY_400 } as const;

const styles = StyleSheet.create({
  picture: { width: MESSAGE_MEDIA_WIDTH, height: MESSAGE_MEDIA_HEIGHT, borderRadius: 6, backgroundColor: ColorPalette.GREY_200 },
});
