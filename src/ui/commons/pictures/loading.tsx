import scooter from '@lobehub/fluent-emoji-3d/assets/1f6f5.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import { Rect } from 'react-native-svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Helmet } from './parts';

const { MINT_50, MINT_200 } = ColorPalette;

/** The cat rides past: the road runs below it, the scooter bobs over the stones. */
function ride(step: number) {
  const bob = [0, -2, 0, 1, 0, -1, 0, 1][step] ?? 0;
  return {
    size: [92, 92] as const,
    drawing: (
      <>
        <Disc x={46} y={46} size={92} color={MINT_50} />
        {[0, 1, 2].map((stone) => (
          <Rect key={stone} x={((stone * 32 - step * 12 + 96) % 96) - 10} y={74} width={14} height={3} rx={1.5} fill={MINT_200} />
        ))}
        <Emoji of={cat} x={47} y={34 + bob} size={30} />
        <Helmet x={47} y={34 + bob} size={30} />
        <Emoji of={scooter} x={46} y={54 + bob} size={44} flip />
      </>
    ),
  };
}

export const loading = {
  loading_01: ride(0),
  loading_02: ride(1),
  loading_03: ride(2),
  loading_04: ride(3),
  loading_05: ride(4),
  loading_06: ride(5),
  loading_07: ride(6),
  loading_08: ride(7),
};
