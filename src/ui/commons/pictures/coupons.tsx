import popcorn from '@lobehub/fluent-emoji-3d/assets/1f37f.webp';
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import slyCat from '@lobehub/fluent-emoji-3d/assets/1f63c.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import happyCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import { Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Shadow, Sparkle } from './parts';

/**
 * MINT_100 fills the logo's whole 48 by 48 square, corners included, so any rounding has to come
 * from whoever shows it. The ticket on it is 32 wide, which leaves 8 units around it before its
 * turn.
 */
const { MINT_100, MINT_300 } = ColorPalette;

/** Coupons, and the places for them. */
export const coupons = {
  img_no_coupon: {
    size: [204, 144],
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Sparkle x={32} y={40} size={14} />
        <Sparkle x={178} y={62} size={12} color={MINT_300} />
        <Shadow x={102} y={128} width={150} />
        <Emoji of={slyCat} x={84} y={76} size={104} />
        <Emoji of={ticket} x={140} y={98} size={66} turn={14} />
      </>
    ),
  },
  img_default_coupon_logo: {
    size: [48, 48],
    drawing: (
      <>
        <Rect width={48} height={48} fill={MINT_100} />
        <Emoji of={ticket} x={24} y={24} size={32} turn={-10} />
      </>
    ),
  },
  third_party_coupon_cat: {
    size: [100, 70],
    drawing: (
      <>
        <Shadow x={50} y={66} width={90} />
        <Emoji of={popcorn} x={17} y={48} size={34} turn={-8} />
        <Emoji of={happyCat} x={50} y={36} size={60} />
        <Emoji of={present} x={82} y={48} size={34} turn={6} />
      </>
    ),
  },
} as const;
