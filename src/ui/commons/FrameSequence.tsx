import { useEffect, useState } from 'react';
import { Picture } from './Picture';
import type { PictureName } from './pictures/scenes';

type Frames = {
  readonly name: string;
  readonly width: number;
  readonly height: number;
  readonly frames: readonly [PictureName, ...PictureName[]];
  /** Frames for each second. */
  readonly rate: number;
};

export const loadingImages: Frames = {
  name: 'LoadingImages',
  width: 92,
  height: 92,
  frames: ['loading_01', 'loading_02', 'loading_03', 'loading_04', 'loading_05', 'loading_06', 'loading_07', 'loading_08'],
  rate: 5,
};

/** Plays pictures in an endless loop: `<FrameSequence {...loadingImages} />`. */
export function FrameSequence({ width, height, frames, rate }: Frames) {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setIndex((last) => (last + 1) % frames.length), 1000 / rate);
    return () => clearInterval(timer);
  }, [frames.length, rate]);
  return <Picture name={frames[index] ?? frames[0]} width={width} height={height} />;
}
