import thumbUp from '@lobehub/fluent-emoji-3d/assets/1f44d.webp';
import thumbDown from '@lobehub/fluent-emoji-3d/assets/1f44e.webp';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji } from './parts';

const { GREY_200, MINT_100 } = ColorPalette;

const thumb = (of: number) => ({ size: [100, 100] as const, drawing: <Emoji of={of} x={50} y={50} size={96} /> });
const vote = (of: number, color: string) => ({
  size: [32, 32] as const,
  drawing: (
    <>
      <Disc x={16} y={16} size={32} color={color} />
      <Emoji of={of} x={16} y={16} size={22} />
    </>
  ),
});

/** Whether an order was liked. */
export const reviews = {
  img_thumbup: thumb(thumbUp),
  img_thumbdown: thumb(thumbDown),
  vote_good: vote(thumbUp, MINT_100),
  vote_bad: vote(thumbDown, GREY_200),
} as const;
