/*
 * Draws three cats sharing food, a cat paying with bags and a receipt, and a large check mark. The
 * first scene has a ground that runs 400 units past every side of its 375 by 140 frame, from -400
 * to 775 across and to 540 down, so no bare edge appears if more than the frame is shown. Its big
 * disc is centred at y 150, below the frame, and reads as a hill whose top touches y 0. The outer
 * cats mirror each other around 187.5, since 116 and 259 add up to 375, and the middle one is
 * painted after them.
 */
import card from '@lobehub/fluent-emoji-3d/assets/1f4b3.webp';
import bags from '@lobehub/fluent-emoji-3d/assets/1f6cd-fe0f.webp';
import milkTea from '@lobehub/fluent-emoji-3d/assets/1f9cb.webp';
import receipt from '@lobehub/fluent-emoji-3d/assets/1f9fe.webp';
import noodles from '@lobehub/fluent-emoji-3d/assets/1f35c.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import lovingCat from '@lobehub/fluent-emoji-3d/assets/1f63b.webp';
import pizza from '@lobehub/fluent-emoji-3d/assets/1f355.webp';
import gladCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import check from '@lobehub/fluent-emoji-3d/assets/2705.webp';
import { Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Shadow, Sparkle } from './parts';

/**
 * MINT_200 and MINT_300 are ground and hill in the first scene, which is why its sparkles are
 * white and orange there. The paying scene has no ground of its own, so its clouds get MINT_100
 * explicitly, and its card comes after the cat to lie in front of it.
 */
const { MINT_100, MINT_200, MINT_300, ORANGE_300, WHITE } = ColorPalette;

/** Friends who order together. */
export const groupOrder = {
  /** Fills the top of a sheet: the sides may be cut. */
  group_order_bg: {
    size: [375, 140],
    drawing: (
      <>
        <Rect x={-400} y={-400} width={1175} height={940} fill={MINT_200} />
        <Disc x={187.5} y={150} size={300} color={MINT_300} />
        <Cloud x={316} y={34} size={44} />
        <Cloud x={106} y={24} size={28} />
        <Sparkle x={142} y={20} size={14} color={ORANGE_300} />
        <Sparkle x={262} y={26} size={18} color={WHITE} />
        <Emoji of={cat} x={116} y={84} size={84} turn={-8} />
        <Emoji of={lovingCat} x={259} y={84} size={84} turn={8} />
        <Emoji of={gladCat} x={187.5} y={68} size={100} />
        <Emoji of={milkTea} x={66} y={112} size={46} turn={-10} />
        <Emoji of={pizza} x={310} y={112} size={48} turn={10} />
        <Emoji of={noodles} x={187.5} y={118} size={56} />
      </>
    ),
  },
  group_order_checking_out: {
    size: [375, 200],
    drawing: (
      <>
        <Disc x={187.5} y={98} size={176} />
        <Cloud x={62} y={54} size={50} color={MINT_100} />
        <Cloud x={316} y={66} size={42} color={MINT_100} />
        <Sparkle x={104} y={36} size={16} />
        <Sparkle x={280} y={28} size={13} color={MINT_300} />
        <Shadow x={187.5} y={180} width={260} />
        <Emoji of={receipt} x={116} y={126} size={84} turn={-10} />
        <Emoji of={bags} x={264} y={134} size={88} />
        <Emoji of={cat} x={187.5} y={100} size={138} />
        <Emoji of={card} x={196} y={154} size={58} turn={-8} />
      </>
    ),
  },
  img_checkmark: {
    size: [184, 130],
    drawing: (
      <>
        <Disc x={92} y={65} size={118} />
        <Sparkle x={26} y={40} size={16} />
        <Sparkle x={160} y={30} size={12} color={MINT_300} />
        <Sparkle x={152} y={98} size={14} />
        <Emoji of={check} x={92} y={64} size={88} />
      </>
    ),
  },
} as const;
