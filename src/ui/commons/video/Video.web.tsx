import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './videoProps';

/** A video that fills its place, without any controls. It begins again when it has ended, unless it is paused then. */
export function Video({ ref, uri, poster, isPaused, isMuted, style, onLoad, onProgress, onEnd, onError }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  useEffect(() => {
    if (isPaused) video.current?.pause();
    // A browser may refuse a video with sound before the first touch: then it stands still.
    else video.current?.play().catch(() => undefined);
  }, [isPaused]);

  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: these videos show dishes and say nothing. */}
      <video
        ref={video}
        src={uri}
        poster={poster || undefined}
        muted={isMuted}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: 'fill' }}
        onLoadedMetadata={({ currentTarget }) => onLoad(currentTarget.duration)}
        onTimeUpdate={({ currentTarget }) => onProgress(currentTarget.currentTime)}
        onError={onError}
        onEnded={({ currentTarget }) => {
          currentTarget.play();
          onEnd();
        }}
      />
    </View>
  );
}
