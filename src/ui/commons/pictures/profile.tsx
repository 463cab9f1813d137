import house from '@lobehub/fluent-emoji-3d/assets/1f3e1.webp';
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import suitcase from '@lobehub/fluent-emoji-3d/assets/1f9f3.webp';
import receipt from '@lobehub/fluent-emoji-3d/assets/1f9fe.webp';
import noodles from '@lobehub/fluent-emoji-3d/assets/1f35c.webp';
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import letter from '@lobehub/fluent-emoji-3d/assets/1f48c.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import lovingCat from '@lobehub/fluent-emoji-3d/assets/1f63b.webp';
import cryingCat from '@lobehub/fluent-emoji-3d/assets/1f63f.webp';
import handshake from '@lobehub/fluent-emoji-3d/assets/1f91d.webp';
import tree from '@lobehub/fluent-emoji-3d/assets/1f333.webp';
import palm from '@lobehub/fluent-emoji-3d/assets/1f334.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import popper from '@lobehub/fluent-emoji-3d/assets/1f389.webp';
import brokenHeart from '@lobehub/fluent-emoji-3d/assets/1f494.webp';
import happyCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import coin from '@lobehub/fluent-emoji-3d/assets/1fa99.webp';
import heart from '@lobehub/fluent-emoji-3d/assets/2764-fe0f.webp';
import { Ellipse, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Pin, Rider, Shadow, Sparkle, Speed } from './parts';

const { MINT_50, MINT_70, MINT_100, MINT_200, MINT_300, ORANGE_300, WHITE } = ColorPalette;
const TILE = [56, 48] as const;

/** The customer's own page, and the one that invites their friends. */
export const profile = {
  avatar_none: {
    size: [64, 64],
    drawing: (
      <>
        <Disc x={32} y={32} size={64} color={MINT_100} />
        <Disc x={32} y={38} size={48} color={MINT_50} />
        <Emoji of={cat} x={32} y={34} size={46} />
      </>
    ),
  },
  my_orders: {
    size: TILE,
    drawing: (
      <>
        <Disc x={28} y={25} size={44} />
        <Emoji of={receipt} x={25} y={23} size={36} turn={-6} />
        <Emoji of={noodles} x={40} y={36} size={23} />
      </>
    ),
  },
  favorite_stores: {
    size: TILE,
    drawing: (
      <>
        <Disc x={28} y={25} size={44} />
        <Emoji of={shop} x={26} y={25} size={37} />
        <Emoji of={heart} x={43} y={12} size={19} turn={10} />
      </>
    ),
  },
  saved_place: {
    size: TILE,
    drawing: (
      <>
        <Disc x={28} y={25} size={44} />
        <Emoji of={house} x={25} y={26} size={37} />
        <Pin x={44} y={15} size={24} />
      </>
    ),
  },
  opportunities: {
    size: [40, 40],
    drawing: <Emoji of={handshake} x={20} y={20} size={40} />,
  },
  verify_email: {
    size: [54, 44],
    drawing: <Emoji of={letter} x={27} y={22} size={44} />,
  },
  footer_banner: {
    size: [375, 94],
    drawing: (
      <>
        <Rect width={375} height={94} fill={MINT_70} />
        <Disc x={302} y={44} size={150} color={MINT_100} />
        <Cloud x={212} y={22} size={36} />
        <Cloud x={352} y={18} size={28} />
        <Path d="M236 86V58h16v-8h14v36zM272 86V40l10-7 10 7v46zM300 86V52h18v34zM324 86V44h9v-9h8v9h9v42z" fill={MINT_200} opacity={0.7} />
        <Ellipse cx={290} cy={108} rx={250} ry={30} fill={MINT_200} />
        <Emoji of={palm} x={216} y={66} size={34} />
        <Emoji of={tree} x={356} y={67} size={30} />
        <Speed x={234} y={72} size={24} color={WHITE} />
        <Rider x={286} y={60} size={62} />
      </>
    ),
  },
  img_delete_account_top: {
    size: [132, 108],
    drawing: (
      <>
        <Disc x={66} y={52} size={100} />
        <Shadow x={64} y={98} width={108} />
        <Emoji of={cryingCat} x={56} y={55} size={82} />
        <Emoji of={suitcase} x={102} y={76} size={42} />
        <Emoji of={brokenHeart} x={104} y={22} size={24} turn={10} />
      </>
    ),
  },
  // Drawn on the edge of a white sheet, with a third of it below.
  referral_logo: {
    size: [355, 166],
    drawing: (
      <>
        <Path d="M98 111a80 80 0 0 1 160 0z" fill={MINT_300} />
        <Emoji of={popper} x={54} y={54} size={46} flip />
        <Emoji of={popper} x={301} y={54} size={46} />
        <Emoji of={coin} x={112} y={28} size={24} turn={-16} />
        <Emoji of={coin} x={246} y={22} size={20} turn={14} />
        <Sparkle x={84} y={22} size={14} color={ORANGE_300} />
        <Sparkle x={278} y={28} size={12} color={WHITE} />
        <Shadow x={178} y={154} width={290} />
        <Emoji of={ticket} x={48} y={124} size={58} turn={-20} />
        <Emoji of={ticket} x={307} y={124} size={58} turn={20} />
        <Emoji of={lovingCat} x={108} y={98} size={102} />
        <Emoji of={happyCat} x={247} y={98} size={102} flip />
        <Emoji of={present} x={178} y={110} size={84} />
      </>
    ),
  },
  referral_non_login: {
    size: [155, 155],
    drawing: (
      <>
        <Disc x={78} y={74} size={136} />
        <Shadow x={76} y={142} width={124} />
        <Emoji of={lovingCat} x={66} y={80} size={110} />
        <Emoji of={present} x={122} y={112} size={54} turn={6} />
        <Emoji of={ticket} x={128} y={40} size={36} turn={-16} />
        <Sparkle x={22} y={34} size={15} />
        <Sparkle x={104} y={14} size={11} color={MINT_300} />
      </>
    ),
  },
} as const;
