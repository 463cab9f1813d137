import { Image } from 'expo-image';
import { createVideoPlayer } from 'expo-video';
import { StyleSheet } from 'react-native';
import { View } from '@/ui/commons/View';
import { useRetry } from './useRetry';
import type { VideoStillProps } from './videoStillProps';

/** The picture that a video shows after a second. */
export function VideoStill({ uri, style, children }: VideoStillProps) {
  const { result, hasFailed } = useRetry(() => takeStill(uri));
  return (
    <View style={[style, styles.middle]}>
      {result && <Image source={result} contentFit="cover" style={StyleSheet.absoluteFill} />}
      {!hasFailed && children}
    </View>
  );
}

async function takeStill(uri: string) {
  const player = createVideoPlayer(uri);
  try {
    const [still] = await player.generateThumbnailsAsync(1);
    return still;
  } finally {
    player.release();
  }
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
