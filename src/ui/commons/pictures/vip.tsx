import medal from '@lobehub/fluent-emoji-3d/assets/1f3c6.webp';
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import key from '@lobehub/fluent-emoji-3d/assets/1f5dd-fe0f.webp';
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import lovingCat from '@lobehub/fluent-emoji-3d/assets/1f63b.webp';
import slyCat from '@lobehub/fluent-emoji-3d/assets/1f63c.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import popper from '@lobehub/fluent-emoji-3d/assets/1f389.webp';
import pointingHand from '@lobehub/fluent-emoji-3d/assets/1f446.webp';
import crown from '@lobehub/fluent-emoji-3d/assets/1f451.webp';
import lock from '@lobehub/fluent-emoji-3d/assets/1f512.webp';
import openLock from '@lobehub/fluent-emoji-3d/assets/1f513.webp';
import happyCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import { Ellipse, G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Line, Shadow, Sparkle } from './parts';

const { GREY_200, GREY_300, MINT_50, MINT_200, MINT_300, MINT_400, MINT_600, MINT_700, MINT_800, MINT_900, ORANGE_300, ORANGE_400, WHITE } =
  ColorPalette;

const rays = [0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330];

type Size = { readonly width: number; readonly height: number };

/** The positions of the confetti, as parts of the background. */
const confetti = [
  [0.06, 0.2, 20],
  [0.17, 0.68, 70],
  [0.3, 0.1, 45],
  [0.44, 0.86, 10],
  [0.58, 0.14, 80],
  [0.72, 0.78, 35],
  [0.83, 0.3, 60],
  [0.94, 0.62, 15],
] as const;

/** The dark green background of all pictures for VIPs. */
const Ground = ({ width, height }: Size) => (
  <>
    <Rect width={width} height={height} fill={MINT_900} />
    <Disc x={width * 0.84} y={height * 0.16} size={Math.max(width, height) * 0.95} color={MINT_800} />
    <Disc x={width * 0.92} y={height * 0.02} size={Math.max(width, height) * 0.55} color={MINT_700} />
    {confetti.map(([x, y, turn], index) => (
      <Rect
        key={x}
        width={8}
        height={4}
        rx={1.5}
        fill={index % 2 ? ORANGE_400 : MINT_200}
        opacity={0.7}
        transform={`translate(${x * width} ${y * height}) rotate(${turn})`}
      />
    ))}
  </>
);

type Place = { readonly x: number; readonly y: number; readonly size: number; readonly turn?: number };

/** A cat with a crown. */
const King = ({ of, x, y, size }: Place & { readonly of: number }) => (
  <>
    <Emoji of={of} x={x} y={y} size={size} />
    <Emoji of={crown} x={x} y={y - size * 0.51} size={size * 0.52} />
  </>
);

const banner = [375, 150] as const;
const step = [313, 82] as const;

/** A coupon of a list, with the button that takes it. */
const Row = ({ y, isChosen = false }: { readonly y: number; readonly isChosen?: boolean }) => (
  <>
    <Rect x={32} y={y} width={249} height={34} rx={8} fill={WHITE} stroke={isChosen ? MINT_400 : GREY_200} strokeWidth={isChosen ? 2 : 1} />
    <Emoji of={ticket} x={52} y={y + 17} size={24} turn={-10} />
    <Line x={74} y={y + 9} width={isChosen ? 96 : 72} color={isChosen ? MINT_300 : GREY_300} />
    <Line x={74} y={y + 20} width={54} color={GREY_200} />
    <Rect x={233} y={y + 9} width={38} height={16} rx={8} fill={isChosen ? MINT_400 : GREY_200} />
  </>
);

/** The programme for loyal customers: its welcome, its coupons, and how it works. */
export const vip = {
  best_kiv_background: { size: [375, 250], drawing: <Ground width={375} height={250} /> },
  best_kiv_welcome: {
    size: [375, 812],
    drawing: (
      <>
        <Ground width={375} height={812} />
        {rays.map((turn) => (
          <Path key={turn} d="M0 0L-46 -640H46z" fill={WHITE} opacity={0.05} transform={`translate(188 400) rotate(${turn})`} />
        ))}
      </>
    ),
  },
  best_kiv_welcome_icon: {
    size: [375, 812],
    drawing: (
      <>
        <Disc x={188} y={400} size={300} color={MINT_700} />
        <Emoji of={popper} x={62} y={300} size={84} />
        <Emoji of={popper} x={313} y={300} size={84} flip />
        <Emoji of={ticket} x={84} y={488} size={92} turn={-18} />
        <Emoji of={ticket} x={292} y={488} size={92} turn={18} />
        <King of={lovingCat} x={188} y={420} size={200} />
        <Emoji of={present} x={188} y={528} size={72} />
        <Sparkle x={120} y={236} size={26} />
        <Sparkle x={262} y={220} size={20} color={WHITE} />
        <Sparkle x={330} y={408} size={22} />
        <Sparkle x={44} y={400} size={18} color={WHITE} />
      </>
    ),
  },
  best_kiv_coupon_icon: { size: [40, 40], drawing: <Emoji of={ticket} x={20} y={20} size={40} turn={-8} /> },
  best_kiv_coupon_inactive_icon: {
    size: [40, 40],
    drawing: (
      <>
        <Path
          d="M8 11h24a3 3 0 0 1 3 3v3a3 3 0 0 0 0 6v3a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3v-3a3 3 0 0 0 0-6v-3a3 3 0 0 1 3-3z"
          fill={WHITE}
          opacity={0.35}
          transform="rotate(-16 20 20)"
        />
      </>
    ),
  },
  best_kiv_icon: {
    size: [157, 157],
    drawing: (
      <>
        <Disc x={80} y={86} size={126} color={MINT_600} />
        <King of={happyCat} x={80} y={88} size={104} />
        <Sparkle x={26} y={22} size={14} />
        <Sparkle x={138} y={34} size={12} color={WHITE} />
      </>
    ),
  },
  best_kiv_info: {
    size: [375, 153],
    drawing: (
      <>
        <Ground width={375} height={153} />
        <Emoji of={shop} x={188} y={74} size={128} />
        <Emoji of={present} x={268} y={116} size={52} />
        <Emoji of={ticket} x={306} y={86} size={48} turn={14} />
        <King of={lovingCat} x={104} y={104} size={80} />
        <Sparkle x={46} y={52} size={18} />
      </>
    ),
  },
  best_kiv_banner_1: {
    size: banner,
    drawing: (
      <>
        <Ground width={375} height={150} />
        <Disc x={188} y={160} size={220} color={MINT_700} />
        <Emoji of={popper} x={84} y={92} size={62} />
        <Emoji of={medal} x={292} y={92} size={66} />
        <King of={lovingCat} x={188} y={94} size={100} />
        <Sparkle x={132} y={32} size={16} />
        <Sparkle x={246} y={28} size={14} color={WHITE} />
      </>
    ),
  },
  best_kiv_banner_2: {
    size: banner,
    drawing: (
      <>
        <Ground width={375} height={150} />
        <Disc x={188} y={160} size={220} color={MINT_700} />
        <Emoji of={ticket} x={94} y={94} size={78} turn={-16} />
        <Emoji of={ticket} x={282} y={94} size={78} turn={16} />
        <King of={happyCat} x={188} y={94} size={100} />
        <Sparkle x={54} y={38} size={18} />
        <Sparkle x={318} y={34} size={14} />
      </>
    ),
  },
  best_kiv_banner_3: {
    size: banner,
    drawing: (
      <>
        <Ground width={375} height={150} />
        <Disc x={188} y={160} size={220} color={MINT_700} />
        <Emoji of={shop} x={188} y={82} size={118} />
        <Emoji of={lock} x={188} y={104} size={54} />
        <Emoji of={slyCat} x={92} y={104} size={66} />
        <Emoji of={key} x={284} y={96} size={62} turn={-12} />
        <Sparkle x={258} y={34} size={16} />
      </>
    ),
  },
  // Looks in from the right edge, lying on its side.
  best_kiv_secret: {
    size: [70, 94],
    drawing: (
      <>
        <Ellipse cx={35} cy={84} rx={26} ry={26} fill={MINT_400} />
        <Emoji of={slyCat} x={35} y={40} size={68} />
      </>
    ),
  },
  best_kiv_learn_more: {
    size: [156, 106],
    drawing: (
      <>
        <Disc x={88} y={54} size={100} />
        <Shadow x={84} y={99} width={110} />
        <Emoji of={shop} x={106} y={58} size={76} />
        <Emoji of={cat} x={52} y={70} size={54} />
        <Emoji of={ticket} x={84} y={86} size={34} turn={-10} />
        <Sparkle x={26} y={28} size={14} />
        <Sparkle x={142} y={18} size={10} color={MINT_300} />
      </>
    ),
  },
  best_kiv_coupon_box_image_1: {
    size: [313, 155],
    drawing: (
      <>
        <Rect width={313} height={155} rx={8} fill={MINT_50} />
        <G transform="translate(52 20)">
          <Rect width={209} height={150} rx={16} fill={MINT_900} />
          <Line x={16} y={22} width={74} color={WHITE} height={8} />
          <Line x={16} y={38} width={52} color={MINT_200} />
          <Rect x={122} y={18} width={74} height={26} rx={13} fill={MINT_600} stroke={WHITE} strokeWidth={2} />
          <Emoji of={ticket} x={138} y={31} size={18} />
          <Line x={150} y={28} width={34} color={WHITE} />
          <Rect x={12} y={66} width={185} height={70} rx={10} fill={WHITE} />
          <Line x={26} y={82} width={90} color={GREY_300} />
          <Line x={26} y={98} width={60} color={GREY_200} />
        </G>
        <Rect y={147} width={313} height={8} fill={MINT_50} />
        <Emoji of={pointingHand} x={214} y={88} size={50} />
      </>
    ),
  },
  best_kiv_coupon_box_image_2: {
    size: step,
    drawing: (
      <>
        <Rect width={313} height={82} rx={8} fill={MINT_50} />
        <Row y={-14} />
        <Row y={26} isChosen />
        <Row y={66} />
        <Emoji of={pointingHand} x={252} y={64} size={36} />
      </>
    ),
  },
  best_kiv_coupon_box_image_3: {
    size: step,
    drawing: (
      <>
        <Rect width={313} height={82} rx={8} fill={MINT_50} />
        <Rect x={28} y={24} width={150} height={34} rx={8} fill={WHITE} stroke={MINT_400} strokeWidth={1.5} strokeDasharray="5 4" />
        {[42, 62, 82, 102, 122].map((x) => (
          <Line key={x} x={x} y={37} width={14} color={MINT_400} height={8} />
        ))}
        <Rect x={152} y={34} width={10} height={12} rx={2} fill={WHITE} stroke={MINT_600} strokeWidth={1.5} />
        <Rect x={156} y={38} width={10} height={12} rx={2} fill={WHITE} stroke={MINT_600} strokeWidth={1.5} />
        <Emoji of={shop} x={248} y={40} size={68} />
        <Emoji of={cat} x={206} y={54} size={40} />
      </>
    ),
  },
  vizarir_spot: {
    size: [34, 27],
    drawing: (
      <Path
        d="M4 1.5C7 .5 11 3 12.500 5.200a20 20 0 0 1 9 0C23 3 27 .5 30 1.500c2 3 2 7 1.500 9.500 4 8-4 15.500-14.500 15.500S-1.500 19 2.500 11C2 8.500 2 4.500 4 1.500z"
        fill={MINT_400}
      />
    ),
  },
  vizarir_coupon_panel: {
    size: [200, 84],
    drawing: (
      <>
        <Path
          d="M10 1h180a9 9 0 0 1 9 9v22a10 10 0 0 0 0 20v22a9 9 0 0 1-9 9H10a9 9 0 0 1-9-9V52a10 10 0 0 0 0-20V10a9 9 0 0 1 9-9z"
          fill={MINT_50}
          stroke={MINT_200}
          strokeWidth={1.5}
        />
        <Path d="M134 8v68" stroke={MINT_200} strokeWidth={2} strokeDasharray="5 5" />
        <Sparkle x={22} y={18} size={10} color={ORANGE_300} />
        <Sparkle x={116} y={68} size={8} color={MINT_300} />
      </>
    ),
  },
  vizarir_unlock_icon: { size: [48, 48], drawing: <Emoji of={openLock} x={24} y={24} size={46} /> },
  // Looks over the edge of a button.
  vizarir_cat_holding: {
    size: [75, 37],
    drawing: (
      <>
        <Emoji of={cat} x={37.5} y={27} size={52} />
        <Ellipse cx={11} cy={32} rx={7} ry={5.5} fill={ORANGE_300} />
        <Ellipse cx={64} cy={32} rx={7} ry={5.5} fill={ORANGE_300} />
      </>
    ),
  },
} as const;
