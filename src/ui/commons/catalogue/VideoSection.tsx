import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { build } from '@/platform/build';
import { View } from '@/ui/commons/View';
import { VideoPlayer } from '@/ui/commons/video/VideoPlayer';

export function VideoSection() {
  return (
    <View style={styles.list}>
      <Player url={`${build.apiUrl}/videos/pho.mp4`} />
      <Player url={`${build.apiUrl}/videos/tea.mp4`} hiddenSeekBar />
      <Player url={`${build.apiUrl}/videos/none.mp4`} />
    </View>
  );
}

function Player({ url, hiddenSeekBar }: { readonly url: string; readonly hiddenSeekBar?: boolean }) {
  const [paused, setPaused] = useState(!hiddenSeekBar);
  return <VideoPlayer item={{ url }} index={0} currentIndex={0} paused={paused} setPaused={setPaused} hiddenSeekBar={hiddenSeekBar} />;
}

const styles = StyleSheet.create({ list: { marginHorizontal: -12, gap: 12 } });
