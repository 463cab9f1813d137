import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { View } from '@/ui/commons/View';
import { Video } from '@/ui/commons/video/Video';
import type { VideoHandle } from '@/ui/commons/video/videoProps';
import type { VideoStillProps } from './videoStillProps';

/** The picture that a video shows after a second. */
export function VideoStill({ uri, style, children }: VideoStillProps) {
  const video = useRef<VideoHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={[style, styles.middle]}>
      <Video
        ref={video}
        uri={uri}
        fit="cover"
        poster=""
        isPaused
        isMuted
        style={StyleSheet.absoluteFill}
        onLoad={() => video.current?.seek(1)}
        onError={() => setHasFailed(true)}
      />
      {!hasFailed && children}
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
