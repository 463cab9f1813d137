/*
 * Draws the promotion label, a cat peeking over an edge, a ticket and a cat lying down. The label
 * is not drawn anew: it takes the finished drawing of another picture and scales it, so a change
 * to that one shows here too. Since it is read while this module loads, the module it comes from
 * must not import this one in turn. The lying cat is stacked from back to front: shadow, tail,
 * body, the two mint shapes, head and paws.
 */
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import smilingCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import { Ellipse, G, Path } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Emoji, Shadow, Sparkle } from './parts';
import { small } from './small';

/**
 * The three oranges belong to the cat's own parts, with ORANGE_600 for the tail, ORANGE_500 for
 * the body and ORANGE_400 for the paws. MINT_400 and MINT_500 colour the two shapes that lie over
 * the body.
 */
const { MINT_300, MINT_400, MINT_500, ORANGE_400, ORANGE_500, ORANGE_600 } = ColorPalette;

/**
 * An ellipse around the given centre, 12 wide and 9 high. It has to follow the cat in the markup
 * to lie in front of it. At y 30 it reaches 34.5, past the 32 unit height of the campaign picture,
 * so its bottom meets the edge; at y 59 it ends at 63.5, just inside the height of 64.
 */
const Paw = ({ x, y }: { readonly x: number; readonly y: number }) => <Ellipse cx={x} cy={y} rx={6} ry={4.5} fill={ORANGE_400} />;

/** What belongs to dishes and to a merchant's offers. The cats rest on the card below them. */
export const dishes = {
  promo_head: { size: [60, 20], drawing: <G transform="scale(1.154 1.111)">{small.promo.drawing}</G> },
  offers_campaign_cat: {
    size: [75, 32],
    drawing: (
      <>
        <Sparkle x={7} y={12} size={9} color={MINT_300} />
        <Sparkle x={68} y={9} size={11} />
        <Emoji of={cat} x={37.5} y={19} size={36} />
        <Paw x={16} y={30} />
        <Paw x={59} y={30} />
      </>
    ),
  },
  offers_coupon: { size: [32, 32], drawing: <Emoji of={ticket} x={16} y={16} size={34} turn={-14} /> },
  img_drovak_lying_down: {
    size: [100, 64],
    drawing: (
      <>
        <Shadow x={52} y={59} width={92} />
        <Path d="M86 48c12-2 12-16 5-21" fill="none" stroke={ORANGE_600} strokeWidth={6} strokeLinecap="round" />
        <Path d="M30 58c-4-22 14-32 32-31 18 0 30 12 29 25 0 4-3 6-7 6z" fill={ORANGE_500} />
        <Path d="M52 28c16-4 32 4 37 17-10 6-28 6-40-2-2-6-1-12 3-15z" fill={MINT_400} />
        <Path d="M49 43c12 8 30 8 40 2l1 5c-12 6-30 5-42-2z" fill={MINT_500} />
        <Emoji of={smilingCat} x={27} y={36} size={50} />
        <Paw x={20} y={59} />
        <Paw x={38} y={59} />
        <Sparkle x={72} y={12} size={10} />
      </>
    ),
  },
} as const;
