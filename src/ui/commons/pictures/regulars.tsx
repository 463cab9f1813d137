import book from '@lobehub/fluent-emoji-3d/assets/1f4d6.webp';
import milkTea from '@lobehub/fluent-emoji-3d/assets/1f9cb.webp';
import noodles from '@lobehub/fluent-emoji-3d/assets/1f35c.webp';
import pizza from '@lobehub/fluent-emoji-3d/assets/1f355.webp';
import bento from '@lobehub/fluent-emoji-3d/assets/1f371.webp';
import heart from '@lobehub/fluent-emoji-3d/assets/2764-fe0f.webp';
import { G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Line, Rider, Sparkle, Speed } from './parts';

const { GREY_100, GREY_200, GREY_300, GREY_800, MINT_50, MINT_100, MINT_300, MINT_400, MINT_500, ORANGE_100, ORANGE_300, WHITE } = ColorPalette;

/** A merchant on the small phone, with the heart that marks a favourite. */
const Saved = ({ y, of, isSaved }: { readonly y: number; readonly of: number; readonly isSaved: boolean }) => (
  <G>
    <Rect x={34} y={y} width={120} height={44} rx={8} fill={WHITE} />
    <Rect x={40} y={y + 6} width={32} height={32} rx={6} fill={isSaved ? ORANGE_100 : MINT_100} />
    <Emoji of={of} x={56} y={y + 22} size={27} />
    <Line x={80} y={y + 12} width={44} color={GREY_300} />
    <Line x={80} y={y + 25} width={28} color={GREY_200} />
    <Emoji of={heart} x={140} y={y + 22} size={16} opacity={isSaved ? 1 : 0.25} />
  </G>
);

/** Pictures for parts of home that only returning customers see. */
export const regulars = {
  /** Only the upper half is visible above the edge of a bar. */
  img_ongoing_order_shortcut: {
    size: [88, 165],
    drawing: (
      <>
        <Speed x={8} y={62} size={18} color={ORANGE_300} />
        <Rider x={46} y={51} size={70} />
        <Sparkle x={76} y={10} size={10} />
      </>
    ),
  },
  food_feed_icon: {
    size: [40, 40],
    drawing: (
      <>
        <Disc x={20} y={20} size={40} color={MINT_50} />
        <Emoji of={book} x={20} y={24} size={28} />
        <Emoji of={noodles} x={21} y={12} size={18} />
      </>
    ),
  },
  img_heart: { size: [28, 28], drawing: <Emoji of={heart} x={14} y={14} size={28} /> },
  bg_mobile_fav: {
    size: [375, 188],
    drawing: (
      <>
        <Rect width={375} height={188} fill={MINT_500} />
        <Disc x={268} y={110} size={260} color={MINT_400} />
        <Disc x={268} y={110} size={190} color={MINT_300} />
        <Sparkle x={180} y={26} size={14} color={WHITE} />
        <Sparkle x={352} y={46} size={18} color={WHITE} />
        <Sparkle x={20} y={164} size={12} color={MINT_100} />
      </>
    ),
  },
  mobile: {
    size: [188, 225],
    drawing: (
      <>
        <Rect x={22} y={6} width={144} height={260} rx={22} fill={GREY_800} />
        <Rect x={28} y={12} width={132} height={260} rx={17} fill={GREY_100} />
        <Path d="M74 12h40v4a7 7 0 0 1-7 7h-26a7 7 0 0 1-7-7z" fill={GREY_800} />
        <Line x={38} y={34} width={64} color={GREY_300} height={8} />
        <Saved y={54} of={noodles} isSaved />
        <Saved y={104} of={milkTea} isSaved />
        <Saved y={154} of={pizza} isSaved={false} />
        <Saved y={204} of={bento} isSaved={false} />
        <Emoji of={heart} x={158} y={60} size={44} turn={12} />
      </>
    ),
  },
} as const;
