import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isPageAddress } from '@/platform/addresses';
import { Image } from '@/ui/commons/Image';
import { Picture } from '@/ui/commons/Picture';
import { View } from '@/ui/commons/View';

type Props = {
  /** The address of a picture with all frames, row by row; by default one of the app's own. */
  readonly sheet?: string;
  readonly columns: number;
  readonly rows: number;
  /** The width of one frame. */
  readonly width: number;
  /** The frames to play; without any, the first one is shown. */
  readonly frames?: readonly number[];
  readonly fps: number;
  readonly isLoop: boolean;
  readonly onReady: () => void;
  readonly onEnd: () => void;
};

/** Plays an animation from a picture that contains all frames. */
export function Sprite({ sheet, columns, rows, width, frames = still, fps, isLoop, onReady, onEnd }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const [proportion, setProportion] = useState(1);
  const isOwn = hasFailed || !sheet || !isPageAddress(sheet);
  const frame = useFrame(frames, fps, isLoop, onEnd);

  const tellReady = useEffectEvent(onReady);
  useEffect(() => {
    if (isOwn) tellReady();
  }, [isOwn]);

  const grid = isOwn ? { columns: 5, rows: 4 } : { columns, rows };
  const height = width * (isOwn ? 1 : proportion);
  const place = { left: -width * (frame % grid.columns), top: -height * Math.floor(frame / grid.columns) };
  const size = { width: width * grid.columns, height: height * grid.rows };
  return (
    <View style={[styles.window, { width, height }]}>
      <View style={[styles.sheet, place, size]}>
        {isOwn ? (
          <Picture name="game_object" {...size} />
        ) : (
          <Image
            source={sheet}
            contentFit="fill"
            onLoad={(whole) => {
              setProportion(whole.height / rows / (whole.width / columns) || 1);
              onReady();
            }}
            onError={() => setHasFailed(true)}
            style={size}
          />
        )}
      </View>
    </View>
  );
}

const still: readonly number[] = [0];

function useFrame(frames: readonly number[], fps: number, isLoop: boolean, onEnd: () => void) {
  const [played, setPlayed] = useState({ frames, step: 0 });
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (frames === still) return;
    let step = 0;
    const timer = setInterval(() => {
      step += 1;
      if (isLoop || step < frames.length) return setPlayed({ frames, step: step % frames.length });
      clearInterval(timer);
      end();
    }, 1000 / fps);
    return () => clearInterval(timer);
  }, [frames, fps, isLoop]);
  return frames[played.frames === frames ? played.step : 0] ?? 0;
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  sheet: { position: 'absolute' },
});
