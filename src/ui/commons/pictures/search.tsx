import plate from '@lobehub/fluent-emoji-3d/assets/1f37d-fe0f.webp';
import magnifier from '@lobehub/fluent-emoji-3d/assets/1f50d.webp';
import delicious from '@lobehub/fluent-emoji-3d/assets/1f60b.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63f.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Shadow, Sparkle } from './parts';

/** For lists of merchants and what was searched for in them. */
export const search = {
  img_order_empty_cat: {
    size: [204, 144],
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Sparkle x={36} y={40} size={14} />
        <Shadow x={88} y={126} width={120} />
        <Emoji of={cat} x={84} y={76} size={104} />
        <Shadow x={158} y={130} width={56} />
        <Emoji of={plate} x={158} y={106} size={54} />
        <Emoji of={magnifier} x={142} y={40} size={48} turn={12} />
      </>
    ),
  },
  recommend_merchant: { size: [24, 24], drawing: <Emoji of={delicious} x={12} y={12} size={24} /> },
  referral_reward_icon: {
    size: [36, 36],
    drawing: (
      <>
        <Disc x={18} y={18} size={36} color={ColorPalette.ORANGE_50} />
        <Emoji of={present} x={18} y={17} size={26} />
      </>
    ),
  },
} as const;
