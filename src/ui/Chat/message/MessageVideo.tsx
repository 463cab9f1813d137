import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { View } from '@/ui/commons/View';
import { MESSAGE_MEDIA_HEIGHT, MESSAGE_MEDIA_WIDTH, type MessageProps } from './messageProps';
import { useFileAddress } from './useFileAddress';
import { VideoStill } from './VideoStill';

/** A video by one of its pictures. It plays in the file viewer. */
export function MessageVideo(properties: MessageProps) {
  const address = useFileAddress(properties);
  return (
    <View GREY_200 accessible role="img" accessibilityLabel={`${properties.author} ${translate('chat.video')}`} style={styles.video}>
      {address && (
        <VideoStill uri={address} style={StyleSheet.absoluteFill}>
          <Icon name="previewPlayIcon" width={36} height={36} />
        </VideoStill>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { width: MESSAGE_MEDIA_WIDTH, height: MESSAGE_MEDIA_HEIGHT, borderRadius: 6, overflow: 'hidden' },
});
