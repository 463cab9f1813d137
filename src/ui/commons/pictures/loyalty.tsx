/*
 * Draws the loyalty banners, the gift messages, small icons and the event scenes. Banners start
 * with a rectangle over the full frame, then come rays or a disc, and the emoji last. Rays are
 * twelve wedges 30 degrees apart around a point; at their usual length of 420 they run past the
 * edges of the banners, whose widths are 375 and 343. The tier picture has no such ground and
 * passes a length of 97, a scale of about 0.23, so its rays end inside the frame. The four gift
 * messages share one scene and differ in the cat and the thing beside it.
 */
import horse from '@lobehub/fluent-emoji-3d/assets/1f3a0.webp';
import wheel from '@lobehub/fluent-emoji-3d/assets/1f3a1.webp';
import tent from '@lobehub/fluent-emoji-3d/assets/1f3aa.webp';
import game from '@lobehub/fluent-emoji-3d/assets/1f3ae.webp';
import target from '@lobehub/fluent-emoji-3d/assets/1f3af.webp';
import trophy from '@lobehub/fluent-emoji-3d/assets/1f3c6.webp';
import box from '@lobehub/fluent-emoji-3d/assets/1f4e6.webp';
import star from '@lobehub/fluent-emoji-3d/assets/1f31f.webp';
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import purse from '@lobehub/fluent-emoji-3d/assets/1f45b.webp';
import lovingCat from '@lobehub/fluent-emoji-3d/assets/1f63b.webp';
import slyCat from '@lobehub/fluent-emoji-3d/assets/1f63c.webp';
import cryingCat from '@lobehub/fluent-emoji-3d/assets/1f63f.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import balloon from '@lobehub/fluent-emoji-3d/assets/1f388.webp';
import popper from '@lobehub/fluent-emoji-3d/assets/1f389.webp';
import crown from '@lobehub/fluent-emoji-3d/assets/1f451.webp';
import heart from '@lobehub/fluent-emoji-3d/assets/1f496.webp';
import lock from '@lobehub/fluent-emoji-3d/assets/1f512.webp';
import fire from '@lobehub/fluent-emoji-3d/assets/1f525.webp';
import happyCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import wearyCat from '@lobehub/fluent-emoji-3d/assets/1f640.webp';
import coin from '@lobehub/fluent-emoji-3d/assets/1fa99.webp';
import cloud from '@lobehub/fluent-emoji-3d/assets/2601-fe0f.webp';
import tick from '@lobehub/fluent-emoji-3d/assets/2705.webp';
import { G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Shadow, Sparkle } from './parts';

/**
 * The shades work in sets, so change them together. MINT_700 is the ground of the two banners with
 * the loving cat, MINT_600 their rays and MINT_500 the disc behind it; the points banner puts a
 * MINT_800 disc on MINT_900, and the event banner pairs PURPLE with PURPLE_DARK. Rays are painted
 * at half opacity, so they look closer to the ground than their colour suggests. WHITE fills the
 * coupon icon, where the evenodd rule turns the three small rectangles inside the outline into
 * holes that show whatever lies behind.
 */
const { MINT_100, MINT_300, MINT_500, MINT_600, MINT_700, MINT_800, MINT_900, ORANGE_100, ORANGE_300, ORANGE_400, PURPLE, PURPLE_DARK, WHITE } =
  ColorPalette;

/** The cat with the thing that explains why a gift can't be claimed, or that it was. */
const mood = (cat: number, thing: number) => ({
  size: [167, 161] as const,
  drawing: (
    <>
      <Disc x={84} y={78} size={140} />
      <Shadow x={84} y={148} width={124} />
      <Emoji of={cat} x={76} y={86} size={112} />
      <Emoji of={thing} x={130} y={120} size={58} turn={8} />
      <Sparkle x={26} y={40} size={15} />
      <Sparkle x={142} y={32} size={12} color={MINT_300} />
    </>
  ),
});

/** Rays from a point, as long as the picture is wide or as given. */
const Rays = ({ x, y, color, length = 420 }: { readonly x: number; readonly y: number; readonly color: string; readonly length?: number }) => (
  <G transform={`translate(${x} ${y}) scale(${length / 420})`} fill={color} opacity={0.5}>
    {Array.from({ length: 12 }, (_, index) => index * 30).map((turn) => (
      <Path key={turn} d="M0 0L-34 -420H34z" transform={`rotate(${turn})`} />
    ))}
  </G>
);

/** Coins, tiers and gifts, stamp cards and events. */
export const loyalty = {
  img_loyalty_background: {
    size: [375, 132],
    drawing: (
      <>
        <Rect width={375} height={132} fill={MINT_700} />
        <Rays x={282} y={76} color={MINT_600} />
        <Disc x={282} y={78} size={116} color={MINT_500} />
        <Sparkle x={222} y={28} size={14} color={ORANGE_300} />
        <Sparkle x={342} y={34} size={18} color={ORANGE_300} />
        <Shadow x={282} y={124} width={130} />
        <Emoji of={lovingCat} x={280} y={80} size={92} />
        <Emoji of={crown} x={280} y={31} size={42} turn={-4} />
        <Emoji of={coin} x={230} y={104} size={34} turn={-14} />
        <Emoji of={present} x={332} y={100} size={44} turn={8} />
      </>
    ),
  },
  img_my_page_loyalty: {
    size: [375, 76],
    drawing: (
      <>
        <Rect width={375} height={76} fill={MINT_700} />
        <Rays x={262} y={48} color={MINT_600} />
        <Disc x={262} y={48} size={92} color={MINT_500} />
        <Sparkle x={208} y={22} size={12} color={ORANGE_300} />
        <Emoji of={lovingCat} x={262} y={50} size={62} />
        <Emoji of={coin} x={222} y={56} size={26} turn={-14} />
        <Emoji of={present} x={302} y={52} size={32} turn={8} />
      </>
    ),
  },
  img_loyalty_get_point: {
    size: [375, 102],
    drawing: (
      <>
        <Rect width={375} height={102} fill={MINT_900} />
        <Disc x={316} y={84} size={84} color={MINT_800} />
        <Shadow x={314} y={96} width={90} />
        <Emoji of={purse} x={316} y={70} size={56} />
        <Emoji of={coin} x={276} y={80} size={28} turn={-16} />
        <Emoji of={coin} x={352} y={84} size={24} turn={14} />
        <Sparkle x={258} y={60} size={11} />
        <Sparkle x={356} y={54} size={9} color={MINT_300} />
      </>
    ),
  },
  img_tier_sparkle: {
    size: [250, 197],
    drawing: (
      <>
        <Rays x={125} y={98} color={MINT_800} length={97} />
        <Disc x={125} y={98} size={150} color={MINT_800} />
        <Sparkle x={34} y={42} size={24} />
        <Sparkle x={214} y={34} size={30} color={ORANGE_300} />
        <Sparkle x={18} y={124} size={16} color={MINT_300} />
        <Sparkle x={232} y={120} size={18} color={MINT_300} />
        <Emoji of={popper} x={34} y={166} size={48} />
        <Emoji of={star} x={212} y={168} size={40} turn={12} />
      </>
    ),
  },
  gifthub_fire: { size: [14, 14], drawing: <Emoji of={fire} x={7} y={7} size={14} /> },
  gifthub_heart: { size: [20, 20], drawing: <Emoji of={heart} x={10} y={10} size={19} /> },
  gifthub_counpon_icon_white: {
    size: [20, 20],
    drawing: (
      <Path
        d="M2 4h16a1 1 0 0 1 1 1v2.8a2.3 2.3 0 0 0 0 4.4V15a1 1 0 0 1-1 1H2a1 1 0 0 1-1-1v-2.8a2.3 2.3 0 0 0 0-4.4V5a1 1 0 0 1 1-1zm10 2v1.6h1.5V6zm0 3.2v1.6h1.5V9.2zm0 3.2V14h1.5v-1.6z"
        fill={WHITE}
        fillRule="evenodd"
      />
    ),
  },
  gifthub_detail_bottom_2: mood(cryingCat, purse),
  gifthub_detail_bottom_3: mood(slyCat, lock),
  gifthub_out_of_stock: mood(wearyCat, box),
  gifthub_already_claim_mass: mood(happyCat, tick),
  loyalty_reward_gifthub: {
    size: [53, 27],
    drawing: (
      <>
        <Emoji of={ticket} x={17} y={14} size={25} turn={-10} />
        <Emoji of={present} x={38} y={14} size={23} turn={6} />
      </>
    ),
  },
  frequency_indicator: { size: [32, 32], drawing: <Emoji of={happyCat} x={16} y={16} size={31} /> },
  frequency_default_reward: { size: [48, 48], drawing: <Emoji of={present} x={24} y={24} size={46} /> },
  event_hub: {
    size: [160, 213],
    drawing: (
      <>
        <Disc x={80} y={112} size={156} color={ORANGE_100} />
        <Shadow x={80} y={192} width={130} />
        <Emoji of={wheel} x={92} y={92} size={104} />
        <Emoji of={tent} x={42} y={144} size={68} />
        <Emoji of={happyCat} x={100} y={156} size={70} />
        <Emoji of={balloon} x={28} y={70} size={40} turn={-10} />
        <Sparkle x={140} y={36} size={16} />
        <Sparkle x={58} y={32} size={12} color={MINT_300} />
      </>
    ),
  },
  event_hub_background: {
    size: [343, 94],
    drawing: (
      <>
        <Rect width={343} height={94} fill={PURPLE} />
        <Rays x={268} y={56} color={PURPLE_DARK} />
        <Disc x={30} y={100} size={80} color={PURPLE_DARK} />
        <Sparkle x={190} y={20} size={12} color={ORANGE_400} />
        <Sparkle x={174} y={76} size={9} color={MINT_100} />
      </>
    ),
  },
  event_hub_home: {
    size: [140, 100],
    drawing: (
      <>
        <Shadow x={72} y={92} width={110} />
        <Emoji of={wheel} x={100} y={46} size={64} />
        <Emoji of={happyCat} x={62} y={58} size={68} />
        <Emoji of={game} x={102} y={76} size={44} turn={10} />
        <Emoji of={target} x={22} y={72} size={34} turn={-8} />
      </>
    ),
  },
  event_hub_empty: {
    size: [377, 102],
    drawing: (
      <>
        <Emoji of={cloud} x={58} y={44} size={60} opacity={0.7} />
        <Emoji of={cloud} x={322} y={34} size={50} opacity={0.7} />
        <Emoji of={tent} x={118} y={58} size={70} />
        <Emoji of={horse} x={188} y={50} size={88} />
        <Emoji of={trophy} x={256} y={62} size={58} turn={8} />
        <Sparkle x={148} y={14} size={14} />
        <Sparkle x={236} y={16} size={11} color={MINT_300} />
      </>
    ),
  },
} as const;
