import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/ui/commons/Image';
import type { VideoProps } from './videoProps';

/** A video that fills its place, without controls. It starts again at its end, unless it is paused then. */
export function Video({ ref, uri, fit = 'fill', poster, isPaused, isMuted, style, onLoad, onProgress, onEnd, onError }: VideoProps) {
  const [hasPlayed, setHasPlayed] = useState(false);
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
  }));

  useEffect(() => {
    player.muted = isMuted;
  }, [player, isMuted]);
  useEffect(() => {
    if (isPaused) {
      player.pause();
    } else {
      if (player.status === 'error') player.replaceAsync(uri);
      player.play();
    }
  }, [player, uri, isPaused]);

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad(duration));
  useEventListener(player, 'playingChange', ({ isPlaying }) => isPlaying && setHasPlayed(true));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError?.());
  useEventListener(player, 'playToEnd', () => {
    player.replay();
    onEnd?.();
  });

  return (
    <View style={style}>
      <VideoView player={player} nativeControls={false} contentFit={fit} style={StyleSheet.absoluteFill} />
      {poster && !hasPlayed ? <Image source={poster} contentFit={fit} style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}
