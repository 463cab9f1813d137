import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './videoProps';

/** A video that fills its place, without controls. It starts again at its end, unless it is paused then. */
export function Video({ ref, uri, fit = 'fill', poster, isPaused, isMuted, style, onLoad, onProgress, onEnd, onError }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  useEffect(() => {
    if (!video.current) return;
    if (isPaused) {
      video.current.pause();
    } else {
      if (video.current.error) video.current.load();
      play(video.current);
    }
  }, [isPaused]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        poster={poster || undefined}
        muted={isMuted}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: fit }}
        onLoadedMetadata={({ currentTarget }) => onLoad(currentTarget.duration)}
        onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
        onError={onError}
        onEnded={({ currentTarget }) => {
          play(currentTarget);
          onEnd?.();
        }}
      />
    </View>
  );
}

/** Browsers refuse to play sound before the first touch, and throw when a video is paused while it starts. Both can be ignored. */
const play = (video: HTMLVideoElement) => void video.play().catch(() => undefined);
