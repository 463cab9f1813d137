import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { showToast } from '@/platform/messages/toast';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { SeekBar } from './SeekBar';
import { Video } from './Video';
import type { VideoHandle, VideoProps } from './videoProps';

type Props = {
  readonly item: { readonly url: string };
  /** The parent decides whether the video plays; a press only asks for it. */
  readonly paused: boolean;
  readonly setPaused: (paused: boolean) => void;
  /** The position in a carousel, and the one that is visible now. */
  readonly index: number;
  readonly currentIndex: number;
  readonly imgThumbnail?: string;
  readonly fit?: VideoProps['fit'];
  readonly isMuted?: boolean;
  /** Hides all controls. */
  readonly hiddenSeekBar?: boolean;
  readonly customContainerStyle?: StyleProp<ViewStyle>;
  readonly customVideoStyle?: StyleProp<ViewStyle>;
};

const CONTROLS_MS = 5000;

export function VideoPlayer({
  item,
  paused,
  setPaused,
  index,
  currentIndex,
  imgThumbnail = '',
  fit,
  isMuted = true,
  hiddenSeekBar = false,
  customContainerStyle,
  customVideoStyle,
}: Props) {
  const video = useRef<VideoHandle>(null);
  const [duration, setDuration] = useState(0);
  const [currentTime, setCurrentTime] = useState(0);
  const [isLoading, setIsLoading] = useState(true);
  const [muted, setMuted] = useState(isMuted);
  const [showControl, setShowControl] = useState(!paused);

  useEffect(() => {
    if (!showControl) return;
    const timer = setTimeout(() => setShowControl(false), CONTROLS_MS);
    return () => clearTimeout(timer);
  }, [showControl]);

  const toggle = () => {
    setPaused(!paused);
    setShowControl(paused);
  };

  return (
    <View style={[styles.frame, customContainerStyle]}>
      <Video
        ref={video}
        uri={item.url}
        poster={imgThumbnail}
        fit={fit}
        isPaused={paused}
        isMuted={muted}
        style={[StyleSheet.absoluteFill, customVideoStyle]}
        onLoad={(length) => {
          setDuration(length);
          setIsLoading(false);
        }}
        onProgress={setCurrentTime}
        onEnd={() => {
          setPaused(true);
          setCurrentTime(0);
        }}
        onError={() => {
          setIsLoading(false);
          showToast(translate('common.error_title'), 3000, { style: styles.error });
        }}
      />
      <Pressable
        accessibilityLabel={translate(paused ? 'video.play' : 'video.pause')}
        role="button"
        style={[StyleSheet.absoluteFill, styles.middle, !hiddenSeekBar && paused && !isLoading && styles.veil]}
        onPress={toggle}
      >
        {hiddenSeekBar ? null : isLoading ? (
          index === currentIndex && <ActivityIndicator size="small" color={ColorPalette.WHITE} />
        ) : paused ? (
          <Icon name="PlayIcon" width={48} height={48} fill={ColorPalette.WHITE} />
        ) : (
          showControl && <Icon name="PauseIcon" width={48} height={48} fill={ColorPalette.WHITE} />
        )}
      </Pressable>
      {hiddenSeekBar ? null : (
        <>
          <Pressable
            accessibilityLabel={translate('video.sound')}
            role="switch"
            aria-checked={!muted}
            style={styles.sound}
            onPress={() => setMuted(!muted)}
          >
            <Icon name={muted ? 'MuteIcon' : 'UnmuteIcon'} width={34} height={26} fill={ColorPalette.WHITE} />
          </Pressable>
          <SeekBar currentTime={currentTime} duration={duration} onSeek={(seconds) => video.current?.seek(seconds)} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: DeviceInitialWidth, height: DeviceInitialWidth * 0.64, overflow: 'hidden', backgroundColor: ColorPalette.GREY_300 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  sound: { position: 'absolute', top: 10, right: 10, width: 34, height: 50 },
  error: { justifyContent: 'flex-end', marginBottom: 100 },
});
