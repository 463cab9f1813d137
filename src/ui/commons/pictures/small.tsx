import map from '@lobehub/fluent-emoji-3d/assets/1f5fa-fe0f.webp';
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import thumbUp from '@lobehub/fluent-emoji-3d/assets/1f44d.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import pointingHand from '@lobehub/fluent-emoji-3d/assets/1f446.webp';
import bell from '@lobehub/fluent-emoji-3d/assets/1f514.webp';
import star from '@lobehub/fluent-emoji-3d/assets/2b50.webp';
import { Circle, G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Helmet, Line, Pin, Shadow, Sparkle } from './parts';

const { GREY_200, GREY_300, GREY_700, MINT_50, MINT_100, MINT_300, MINT_400, ORANGE_900, WHITE } = ColorPalette;
const ICON = [48, 48] as const;
const FLAG = [36, 24] as const;

/** Three bars of the Korean flag; a broken one is two. */
const Trigram = ({ turn, broken }: { readonly turn: number; readonly broken: readonly boolean[] }) => (
  <G transform={`rotate(${turn} 18 12)`}>
    {broken.map((isBroken, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the bars have no names and never move.
      <Path key={index} d={`M${5.5 + index * 1.5} 9v6`} stroke="#000" strokeDasharray={isBroken ? '2.75 .5' : undefined} />
    ))}
  </G>
);

/** Stand-ins, badges, flags and other small pictures. */
export const small = {
  img_rider_default: {
    size: ICON,
    drawing: (
      <>
        <Rect width={48} height={48} fill={MINT_100} />
        <Emoji of={cat} x={24} y={28} size={40} />
        <Helmet x={24} y={28} size={40} />
      </>
    ),
  },
  img_coupon_default: {
    size: [375, 264],
    drawing: (
      <>
        <Rect width={375} height={264} fill={MINT_100} />
        <Disc x={187} y={140} size={200} color={MINT_50} />
        <Shadow x={187} y={208} width={150} />
        <Emoji of={ticket} x={187} y={140} size={150} turn={-10} />
        <Sparkle x={90} y={80} size={26} />
        <Sparkle x={290} y={190} size={20} color={MINT_300} />
      </>
    ),
  },
  img_zorbin_setting: {
    size: [262, 166],
    drawing: (
      <>
        <Rect x={26} y={8} width={210} height={150} rx={20} fill={MINT_50} />
        {[20, 66, 112].map((y) => (
          <G key={y}>
            <Rect x={38} y={y} width={186} height={36} rx={10} fill={WHITE} />
            <Disc x={56} y={y + 18} size={20} color={y === 66 ? MINT_100 : GREY_200} />
            <Line x={74} y={y + 14} width={y === 66 ? 76 : 52} color={y === 66 ? GREY_700 : GREY_200} height={8} />
            <Rect x={180} y={y + 8} width={34} height={20} rx={10} fill={y === 66 ? MINT_400 : GREY_300} />
            <Disc x={y === 66 ? 204 : 190} y={y + 18} size={16} color={WHITE} />
          </G>
        ))}
        <Pin x={56} y={83} size={15} />
        <Emoji of={pointingHand} x={212} y={116} size={58} />
      </>
    ),
  },
  icon_union: {
    size: ICON,
    drawing: (
      <>
        <Disc x={24} y={24} size={48} color={MINT_50} />
        <Path
          d="M33.5 12.5L13.2 19.8c-1.6 0.6-1.6 2.9 0.1 3.4l8.3 2.5a1 1 0 0 1 0.7 0.7l2.5 8.3c0.5 1.7 2.8 1.7 3.4 0.1l7.3-20.3c0.5-1.3-0.7-2.5-2-2z"
          fill={MINT_400}
        />
      </>
    ),
  },
  icon_location_ask: {
    size: [100, 100],
    drawing: (
      <>
        <Shadow x={50} y={94} width={92} />
        <Emoji of={map} x={50} y={62} size={78} />
        <Pin x={50} y={34} size={62} />
      </>
    ),
  },
  img_recommended: {
    size: [74, 48],
    drawing: (
      <>
        <Sparkle x={12} y={16} size={11} color={MINT_300} />
        <Emoji of={thumbUp} x={36} y={24} size={42} turn={-6} />
        <Sparkle x={63} y={13} size={15} />
      </>
    ),
  },
  rating_star: { size: [40, 40], drawing: <Emoji of={star} x={20} y={20} size={44} /> },
  promo: {
    size: [52, 18],
    drawing: (
      <>
        <Path d="M4 0h44a4 4 0 0 1 4 4v2a3 3 0 0 0 0 6v2a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4v-2a3 3 0 0 0 0-6V4a4 4 0 0 1 4-4z" fill={ORANGE_900} />
        <Path d="M29.5 4.5l-7 9" stroke={WHITE} strokeWidth={1.8} strokeLinecap="round" />
        <Circle cx={22.5} cy={5.9} r={1.7} stroke={WHITE} strokeWidth={1.5} fill="none" />
        <Circle cx={29.5} cy={12.1} r={1.7} stroke={WHITE} strokeWidth={1.5} fill="none" />
        <Sparkle x={12} y={9} size={7} color={WHITE} />
        <Sparkle x={40} y={9} size={7} color={WHITE} />
      </>
    ),
  },
  icon_inbox_promotion: { size: ICON, drawing: <Emoji of={present} x={24} y={24} size={48} /> },
  icon_inbox_notification: { size: ICON, drawing: <Emoji of={bell} x={24} y={24} size={48} /> },
  img_vn_flag: {
    size: FLAG,
    drawing: (
      <>
        <Rect width={36} height={24} rx={3} fill="#da251d" />
        <Path d="M18 4.8l1.62 4.98h5.23l-4.23 3.07 1.62 4.98L18 14.75l-4.24 3.08 1.62-4.98-4.23-3.07h5.23z" fill="#ff0" />
      </>
    ),
  },
  img_kr_flag: {
    size: FLAG,
    drawing: (
      <>
        <Rect x={0.25} y={0.25} width={35.5} height={23.5} rx={2.75} fill={WHITE} stroke={GREY_300} strokeWidth={0.5} />
        <G transform="rotate(33.690 18 12)">
          <Circle cx={18} cy={12} r={6} fill="#0047a0" />
          <Path d="M12 12a6 6 0 0 1 12 0 3 3 0 0 0-6 0 3 3 0 0 1-6 0z" fill="#cd2e3a" />
        </G>
        <Trigram turn={33.69} broken={[false, false, false]} />
        <Trigram turn={-33.69} broken={[false, true, false]} />
        <Trigram turn={146.31} broken={[true, false, true]} />
        <Trigram turn={213.69} broken={[true, true, true]} />
      </>
    ),
  },
} as const;
