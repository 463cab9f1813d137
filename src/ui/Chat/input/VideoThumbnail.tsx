import { useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Video } from '@/ui/commons/video/Video';
import type { VideoHandle } from '@/ui/commons/video/videoProps';

type Props = { readonly uri: string; readonly containerStyle?: StyleProp<ViewStyle> };

/** A chosen video, standing still at its first second. A press plays it, without sound. */
export function VideoThumbnail({ uri, containerStyle }: Props) {
  const video = useRef<VideoHandle>(null);
  const [isPlaying, setIsPlaying] = useState(false);
  return (
    <Pressable
      role="button"
      accessibilityLabel={translate(isPlaying ? 'video.pause' : 'video.play')}
      onPress={() => setIsPlaying(!isPlaying)}
      style={[containerStyle, styles.middle]}
    >
      <Video
        ref={video}
        uri={uri}
        fit="cover"
        poster=""
        isPaused={!isPlaying}
        isMuted
        style={StyleSheet.absoluteFill}
        onLoad={() => video.current?.seek(1)}
      />
      {!isPlaying && <Icon name="previewPlayIcon" width={26} height={26} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
