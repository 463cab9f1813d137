import topHat from '@lobehub/fluent-emoji-3d/assets/1f3a9.webp';
import house from '@lobehub/fluent-emoji-3d/assets/1f3e1.webp';
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import drops from '@lobehub/fluent-emoji-3d/assets/1f4a6.webp';
import dizzy from '@lobehub/fluent-emoji-3d/assets/1f4ab.webp';
import map from '@lobehub/fluent-emoji-3d/assets/1f5fa-fe0f.webp';
import bags from '@lobehub/fluent-emoji-3d/assets/1f6cd-fe0f.webp';
import scooter from '@lobehub/fluent-emoji-3d/assets/1f6f5.webp';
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
import { Path } from 'react-native-svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Helmet, Pin, Shadow, Sparkle, Speed } from './parts';

const { MINT_100, MINT_300, ORANGE_100, GREY_300 } = ColorPalette;
const WIDE = [204, 144] as const;
const SQUARE = [174, 174] as const;

/** What the app shows when there is nothing to show, or something went wrong. */
export const states = {
  img_error_cat: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={70} size={124} />
        <Disc x={170} y={34} size={14} color={ORANGE_100} />
        <Shadow x={92} y={127} width={104} />
        <Emoji of={shockedCat} x={88} y={76} size={108} />
        <Shadow x={160} y={128} width={44} />
        <Emoji of={noodles} x={160} y={104} size={52} turn={-62} />
        <Emoji of={dizzy} x={142} y={24} size={30} />
        <Sparkle x={32} y={38} size={14} />
      </>
    ),
  },
  img_no_internet: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={70} size={124} />
        <Cloud x={42} y={36} size={44} color={MINT_100} />
        <Cloud x={168} y={52} size={36} color={MINT_100} />
        <Shadow x={84} y={127} width={96} />
        <Emoji of={cryingCat} x={82} y={78} size={100} />
        <Path d="M196 132c-14 2-24-2-27-10" stroke={GREY_300} strokeWidth={5} strokeLinecap="round" fill="none" />
        <Emoji of={plug} x={154} y={98} size={56} turn={-38} />
      </>
    ),
  },
  img_service_not: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={70} size={124} />
        <Emoji of={tree} x={172} y={92} size={50} />
        <Emoji of={house} x={140} y={86} size={64} />
        <Pin x={142} y={34} size={38} />
        <Shadow x={70} y={127} width={110} />
        <Speed x={12} y={92} size={28} />
        <Emoji of={cat} x={68} y={58} size={58} />
        <Helmet x={68} y={58} size={58} />
        <Emoji of={scooter} x={68} y={92} size={80} flip />
      </>
    ),
  },
  img_prelocation_cat: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={70} size={124} />
        <Shadow x={102} y={128} width={130} />
        <Emoji of={map} x={146} y={94} size={80} turn={8} />
        <Emoji of={cat} x={82} y={74} size={104} />
        <Emoji of={magnifier} x={118} y={92} size={56} />
        <Pin x={162} y={48} size={34} />
        <Sparkle x={30} y={34} size={14} />
      </>
    ),
  },
  img_order_history_non_history_cat: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={70} size={124} />
        <Emoji of={cat} x={102} y={62} size={100} />
        <Shadow x={102} y={132} width={120} />
        <Emoji of={plate} x={102} y={108} size={62} />
        <Sparkle x={36} y={48} size={16} />
        <Sparkle x={168} y={36} size={12} color={MINT_300} />
      </>
    ),
  },
  img_no_history: {
    size: WIDE,
    drawing: (
      <>
        <Disc x={102} y={70} size={124} />
        <Shadow x={102} y={128} width={136} />
        <Emoji of={shop} x={136} y={82} size={92} />
        <Emoji of={lovingCat} x={74} y={88} size={78} />
        <Emoji of={heart} x={66} y={28} size={26} turn={-12} />
        <Emoji of={hearts} x={170} y={28} size={34} />
      </>
    ),
  },
  img_cat_tear: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={148} />
        <Shadow x={87} y={156} width={124} />
        <Emoji of={cryingCat} x={87} y={76} size={112} />
        <Emoji of={basket} x={87} y={124} size={68} />
        <Emoji of={drops} x={142} y={50} size={26} />
      </>
    ),
  },
  cat_detective: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={148} />
        <Shadow x={87} y={156} width={116} />
        <Emoji of={slyCat} x={82} y={96} size={118} />
        <Emoji of={topHat} x={82} y={34} size={66} />
        <Emoji of={magnifier} x={130} y={118} size={68} />
      </>
    ),
  },
  img_self_pickup: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={148} />
        <Shadow x={87} y={152} width={150} />
        <Emoji of={shop} x={78} y={78} size={130} />
        <Emoji of={bags} x={126} y={120} size={70} />
      </>
    ),
  },
  location_alert: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={87} y={82} size={148} />
        <Emoji of={map} x={87} y={112} size={116} />
        <Pin x={87} y={70} size={88} />
      </>
    ),
  },
} as const;
