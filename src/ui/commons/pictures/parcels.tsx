import mountain from '@lobehub/fluent-emoji-3d/assets/1f3d4-fe0f.webp';
import house from '@lobehub/fluent-emoji-3d/assets/1f3e1.webp';
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import vase from '@lobehub/fluent-emoji-3d/assets/1f3fa.webp';
import parcel from '@lobehub/fluent-emoji-3d/assets/1f4e6.webp';
import scooter from '@lobehub/fluent-emoji-3d/assets/1f6f5.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import handshake from '@lobehub/fluent-emoji-3d/assets/1f91d.webp';
import tree from '@lobehub/fluent-emoji-3d/assets/1f333.webp';
import glass from '@lobehub/fluent-emoji-3d/assets/1f377.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import happyCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import hourglass from '@lobehub/fluent-emoji-3d/assets/23f3.webp';
import { Ellipse, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Helmet, Pin, Rider, Shadow, Sparkle, Speed } from './parts';

const { MINT_50, MINT_100, MINT_200, MINT_300, MINT_400, WHITE } = ColorPalette;
const SQUARE = [192, 192] as const;
const TILE = [68, 68] as const;

export const parcels = {
  ic_delivery_method: {
    size: [32, 22],
    drawing: (
      <>
        <Speed x={4} y={12} size={9} color={MINT_400} />
        <Emoji of={scooter} x={20} y={11} size={22} flip />
        <Emoji of={parcel} x={12} y={6} size={10} />
      </>
    ),
  },
  /** Along the foot of the parcels' home. */
  img_parcel_ride: {
    size: [375, 150],
    drawing: (
      <>
        <Cloud x={60} y={38} size={54} color={MINT_50} />
        <Cloud x={306} y={26} size={70} color={MINT_50} />
        {[22, 70, 246, 346].map((x, index) => (
          <Emoji key={x} of={tree} x={x} y={104} size={48 + (index % 2) * 14} opacity={0.55} />
        ))}
        <Emoji of={house} x={300} y={94} size={66} opacity={0.75} />
        <Path d="M0 133h375" stroke={MINT_100} strokeWidth={6} strokeDasharray="26 20" />
        <Speed x={112} y={104} size={42} />
        <Shadow x={180} y={130} width={110} />
        <Rider x={180} y={88} size={88} />
      </>
    ),
  },
  /** Between a grey sky and the white page below. */
  img_cat_rider: {
    size: [375, 174],
    drawing: (
      <>
        <Cloud x={58} y={44} size={56} />
        <Cloud x={318} y={30} size={72} />
        <Path d="M28 150V96h26v-14h22v68zM88 150V72l14-10 14 10v78zM246 150V84h30v66zM286 150V58h16V44h14v14h14v92z" fill={MINT_100} />
        <Ellipse cx={188} cy={216} rx={330} ry={76} fill={WHITE} />
        {[26, 78, 302, 350].map((x, index) => (
          <Emoji key={x} of={tree} x={x} y={132 - (index % 2) * 4} size={44 + (index % 2) * 10} />
        ))}
        <Speed x={104} y={108} size={46} />
        <Shadow x={188} y={156} width={136} />
        <Rider x={188} y={104} size={108} />
      </>
    ),
  },
  img_individual_express: {
    size: TILE,
    drawing: (
      <>
        <Disc x={26} y={50} size={72} />
        <Emoji of={cat} x={28} y={34} size={44} />
        <Emoji of={present} x={44} y={50} size={28} turn={6} />
      </>
    ),
  },
  img_business_express: {
    size: TILE,
    drawing: (
      <>
        <Disc x={26} y={50} size={72} />
        <Emoji of={shop} x={28} y={36} size={46} />
        <Emoji of={parcel} x={46} y={50} size={28} />
      </>
    ),
  },
  img_individual_background: {
    size: [234, 203],
    drawing: (
      <>
        <Disc x={117} y={98} size={186} />
        <Cloud x={84} y={36} size={34} />
        <Shadow x={117} y={186} width={180} />
        <Emoji of={happyCat} x={98} y={112} size={138} />
        <Helmet x={98} y={112} size={138} />
        <Emoji of={parcel} x={170} y={150} size={70} />
        <Emoji of={hourglass} x={182} y={34} size={46} turn={12} />
        <Sparkle x={28} y={112} size={14} />
        <Sparkle x={218} y={112} size={11} color={MINT_200} />
      </>
    ),
  },
  img_business_background: {
    size: [306, 173],
    drawing: (
      <>
        <Ellipse cx={153} cy={84} rx={148} ry={80} fill={MINT_50} />
        <Cloud x={84} y={36} size={34} />
        <Cloud x={246} y={46} size={28} />
        <Shadow x={153} y={158} width={250} />
        <Emoji of={shop} x={74} y={104} size={104} />
        <Emoji of={parcel} x={136} y={134} size={50} />
        <Rider x={214} y={108} size={100} />
        <Emoji of={handshake} x={150} y={46} size={56} />
        <Sparkle x={112} y={24} size={13} />
        <Sparkle x={190} y={20} size={11} color={MINT_200} />
      </>
    ),
  },
  /** A paper with a tick. */
  ic_ok: {
    size: [20, 25],
    drawing: (
      <>
        <Rect x={1} y={1} width={18} height={23} rx={3} fill={MINT_50} stroke={MINT_400} strokeWidth={1.5} />
        <Path d="M5.5 13l3 3 6-7" stroke={MINT_400} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      </>
    ),
  },
  img_distance_too_far: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={96} y={92} size={172} />
        <Cloud x={52} y={48} size={38} />
        <Emoji of={mountain} x={118} y={84} size={78} />
        <Path d="M56 148c34 4 20-26 52-26s14-30 40-34" stroke={MINT_300} strokeWidth={5} strokeDasharray="1 11" strokeLinecap="round" fill="none" />
        <Pin x={154} y={64} size={48} />
        <Shadow x={58} y={170} width={96} />
        <Rider x={58} y={132} size={76} />
      </>
    ),
  },
  easy_broken_product_modal: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={96} y={92} size={172} />
        <Shadow x={98} y={172} width={150} />
        <Emoji of={vase} x={72} y={74} size={92} turn={-6} />
        <Emoji of={glass} x={130} y={78} size={70} turn={10} />
        <Emoji of={parcel} x={98} y={128} size={104} />
        <Sparkle x={36} y={44} size={16} />
        <Sparkle x={160} y={36} size={12} color={MINT_200} />
      </>
    ),
  },
} as const;
