import house from '@lobehub/fluent-emoji-3d/assets/1f3e1.webp';
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import dizzy from '@lobehub/fluent-emoji-3d/assets/1f4ab.webp';
import map from '@lobehub/fluent-emoji-3d/assets/1f5fa-fe0f.webp';
import bags from '@lobehub/fluent-emoji-3d/assets/1f6cd-fe0f.webp';
import basket from '@lobehub/fluent-emoji-3d/assets/1f9fa.webp';
import noodles from '@lobehub/fluent-emoji-3d/assets/1f35c.webp';
import plate from '@lobehub/fluent-emoji-3d/assets/1f37d-fe0f.webp';
import plug from '@lobehub/fluent-emoji-3d/assets/1f50c.webp';
import magnifier from '@lobehub/fluent-emoji-3d/assets/1f50d.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import lovingCat from '@lobehub/fluent-emoji-3d/assets/1f63b.webp';
import slyCat from '@lobehub/fluent-emoji-3d/assets/1f63c.webp';
import cryingCat from '@lobehub/fluent-emoji-3d/assets/1f63f.webp';
import tree from '@lobehub/fluent-emoji-3d/assets/1f333.webp';
import hearts from '@lobehub/fluent-emoji-3d/assets/1f495.webp';
import shockedCat from '@lobehub/fluent-emoji-3d/assets/1f640.webp';
import heart from '@lobehub/fluent-emoji-3d/assets/2764-fe0f.webp';
import { Ellipse, G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Pin, Rider, Shadow, Sparkle, Speed } from './parts';

const { BROWN_900, GREY_800, MINT_100, MINT_300, ORANGE_900, RED_KV, WHITE } = ColorPalette;
const WIDE = [204, 144] as const;
const SQUARE = [174, 174] as const;

/** Pictures for empty screens, errors and questions. */
export const states = {
  img_error_cat: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Sparkle x={34} y={44} size={14} />
        <Shadow x={86} y={126} width={120} />
        <Emoji of={shockedCat} x={86} y={74} size={110} />
        <Shadow x={162} y={128} width={52} />
        <Emoji of={noodles} x={160} y={103} size={54} turn={-64} />
        <Emoji of={dizzy} x={146} y={28} size={32} />
      </>
    ),
  },
  img_no_internet: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Cloud x={34} y={34} size={44} color={MINT_100} />
        <Cloud x={168} y={44} size={36} color={MINT_100} />
        <Shadow x={86} y={126} width={120} />
        <Emoji of={cryingCat} x={84} y={76} size={104} />
        <Path
          d="M170 116c5 9 12 14 20 14 7 0 11-5 8-9-3-3-8 0-6 5 1 3 4 4 7 4"
          stroke={GREY_800}
          strokeWidth={4.5}
          strokeLinecap="round"
          fill="none"
        />
        <Emoji of={plug} x={156} y={96} size={56} turn={-38} />
      </>
    ),
  },
  img_service_not: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Shadow x={148} y={126} width={110} />
        <Emoji of={tree} x={182} y={100} size={54} />
        <Emoji of={house} x={150} y={95} size={70} />
        <Pin x={150} y={40} size={40} />
        <Shadow x={66} y={127} width={100} />
        <Speed x={14} y={98} size={26} />
        <Rider x={68} y={84} size={88} />
      </>
    ),
  },
  img_prelocation_cat: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Sparkle x={30} y={36} size={14} />
        <Shadow x={102} y={128} width={160} />
        <Emoji of={map} x={150} y={92} size={82} turn={6} />
        <Pin x={162} y={58} size={40} />
        <Emoji of={cat} x={78} y={74} size={108} />
        <Emoji of={magnifier} x={114} y={88} size={60} />
      </>
    ),
  },
  img_order_history_non_history_cat: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Sparkle x={32} y={50} size={16} />
        <Sparkle x={172} y={34} size={12} color={MINT_300} />
        <Emoji of={cat} x={102} y={48} size={104} />
        <Shadow x={102} y={132} width={130} />
        <Emoji of={plate} x={102} y={108} size={62} />
      </>
    ),
  },
  img_no_history: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Shadow x={108} y={126} width={170} />
        <Emoji of={shop} x={138} y={81} size={94} />
        <Emoji of={lovingCat} x={68} y={84} size={84} />
        <Emoji of={heart} x={62} y={26} size={26} turn={-12} />
        <Emoji of={hearts} x={176} y={26} size={34} />
      </>
    ),
  },
  img_cat_tear: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={150} />
        <Shadow x={87} y={154} width={150} />
        <Emoji of={cryingCat} x={74} y={90} size={126} />
        <Emoji of={basket} x={128} y={122} size={66} />
      </>
    ),
  },
  cat_detective: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={150} />
        <Shadow x={84} y={156} width={140} />
        <Emoji of={slyCat} x={80} y={98} size={122} />
        <G transform="translate(80 66)">
          <Path d="M-30 2c1-22 7-38 17-38 6 0 8 4 13 4s7-4 13-4c10 0 16 16 17 38z" fill={BROWN_900} />
          <Rect x={-31} y={-9} width={62} height={11} rx={3} fill={RED_KV} />
          <Ellipse cx={0} cy={3} rx={49} ry={8} fill={BROWN_900} />
          <Ellipse cx={0} cy={1} rx={44} ry={4.5} fill={WHITE} opacity={0.16} />
        </G>
        <Emoji of={magnifier} x={128} y={116} size={72} />
      </>
    ),
  },
  img_self_pickup: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={150} />
        <Shadow x={92} y={146} width={164} />
        <Emoji of={shop} x={76} y={80} size={136} />
        <Emoji of={bags} x={130} y={116} size={76} />
      </>
    ),
  },
  location_alert: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={150} />
        <Shadow x={87} y={158} width={130} />
        <Emoji of={map} x={87} y={108} size={118} />
        <Pin x={87} y={64} size={94} />
        <Disc x={120} y={34} size={34} color={WHITE} />
        <Disc x={120} y={34} size={28} color={ORANGE_900} />
        <Path d="M120 27v8M120 41v0.1" stroke={WHITE} strokeWidth={4.5} strokeLinecap="round" />
      </>
    ),
  },
} as const;
