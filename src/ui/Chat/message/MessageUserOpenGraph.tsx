import { StyleSheet } from 'react-native';
import { isPageAddress } from '@/platform/addresses';
import { openOutside } from '@/platform/device/links';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { MessageBubbleWithText } from './MessageBubbleWithText';
import { MESSAGE_MEDIA_WIDTH, type MessageProps } from './messageProps';

/** A text with a web address, and a preview of that page. */
export function MessageUserOpenGraph(properties: MessageProps) {
  const { url = '', title, description, imageUrl } = properties.message.preview ?? {};
  const canOpen = isPageAddress(url);
  return (
    <View style={styles.area}>
      <MessageBubbleWithText {...properties} />
      <Touchable WHITE disabled={!canOpen} accessibilityRole="link" onPress={() => openOutside(url)} style={styles.card}>
        {imageUrl && isPageAddress(imageUrl) && <Image source={imageUrl} contentFit="contain" style={styles.picture} />}
        <View style={styles.words}>
          <Text title4Med GREY_950 numberOfLines={2}>
            {title}
          </Text>
          <Text caption2Reg GREY_600 numberOfLines={2}>
            {description}
          </Text>
          <Text caption2Reg GREY_500 numberOfLines={1}>
            {url.replace(/^https?:\/\//, '')}
          </Text>
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexShrink: 1, gap: 8 },
  card: { width: MESSAGE_MEDIA_WIDTH - 24, maxWidth: '100%', borderRadius: 6, overflow: 'hidden' },
  picture: { width: '100%', height: 96, marginTop: 8 },
  words: { gap: 2, padding: 8 },
});
