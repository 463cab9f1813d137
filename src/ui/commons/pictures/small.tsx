import koreanFlag from '@lobehub/fluent-emoji-3d/assets/1f1f0-1f1f7.webp';
import vietnameseFlag from '@lobehub/fluent-emoji-3d/assets/1f1fb-1f1f3.webp';
import map from '@lobehub/fluent-emoji-3d/assets/1f5fa-fe0f.webp';
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import thumbUp from '@lobehub/fluent-emoji-3d/assets/1f44d.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import pointingHand from '@lobehub/fluent-emoji-3d/assets/1f446.webp';
import bell from '@lobehub/fluent-emoji-3d/assets/1f514.webp';
import star from '@lobehub/fluent-emoji-3d/assets/2b50.webp';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Helmet, Pin, Shadow, Sparkle } from './parts';

const { MINT_50, MINT_100, MINT_300, MINT_400, ORANGE_100, ORANGE_900, WHITE } = ColorPalette;
const ICON = [48, 48] as const;

/** Stand-ins, badges and other small pictures. */
export const small = {
  img_rider_default: {
    size: ICON,
    drawing: (
      <>
        <Rect width={48} height={48} fill={MINT_100} />
        <Emoji of={cat} x={24} y={28} size={38} />
        <Helmet x={24} y={28} size={38} />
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
        <Rect x={31} y={20} width={200} height={126} rx={16} fill={MINT_50} />
        <Rect x={43} y={62} width={176} height={42} rx={10} fill={WHITE} />
        <Rect x={170} y={72} width={38} height={22} rx={11} fill={MINT_400} />
        <Disc x={197} y={83} size={18} color={WHITE} />
        <Emoji of={pointingHand} x={204} y={118} size={54} />
      </>
    ),
  },
  icon_union: {
    size: ICON,
    drawing: (
      <>
        <Disc x={24} y={24} size={48} color={MINT_50} />
        <Path
          d="M35 11 12 20.500c-1.500.6-1.400 2.700.1 3.200l8.600 2.600 2.600 8.600c.5 1.500 2.600 1.600 3.200.1L36 12c.3-.7-.3-1.300-1-1z"
          fill={MINT_400}
        />
      </>
    ),
  },
  icon_location_ask: {
    size: [100, 100],
    drawing: (
      <>
        <Emoji of={map} x={50} y={66} size={84} />
        <Pin x={50} y={36} size={62} />
      </>
    ),
  },
  img_recommended: {
    size: [74, 48],
    drawing: (
      <>
        <Emoji of={thumbUp} x={30} y={24} size={42} />
        <Sparkle x={60} y={14} size={14} />
      </>
    ),
  },
  rating_star: { size: [40, 40], drawing: <Emoji of={star} x={20} y={20} size={44} /> },
  promo: {
    size: [46, 18],
    drawing: (
      <>
        <Rect width={46} height={18} rx={4} fill={ORANGE_900} />
        <G fill="none" stroke={WHITE} strokeWidth={1.9} strokeLinecap="round" strokeLinejoin="round">
          <Path d="M5.5 12.5v-7h2.2a2.1 2.1 0 0 1 0 4.2H5.5M12.8 12.5v-7H15a2 2 0 0 1 0 4h-2.2m2.2 0 2.3 3M28.2 12.5v-7l2.9 4.3 2.9-4.3v7" />
          <Circle cx={22.8} cy={9} r={3.4} />
          <Circle cx={39.2} cy={9} r={3.4} />
        </G>
      </>
    ),
  },
  icon_inbox_promotion: {
    size: ICON,
    drawing: (
      <>
        <Disc x={24} y={24} size={48} color={ORANGE_100} />
        <Emoji of={present} x={24} y={23} size={34} />
      </>
    ),
  },
  icon_inbox_notification: {
    size: ICON,
    drawing: (
      <>
        <Disc x={24} y={24} size={48} color={MINT_100} />
        <Emoji of={bell} x={24} y={23} size={34} />
      </>
    ),
  },
  img_vn_flag: { size: [28, 20], drawing: <Emoji of={vietnameseFlag} x={14} y={10} size={31} /> },
  img_kr_flag: { size: [28, 20], drawing: <Emoji of={koreanFlag} x={14} y={10} size={31} /> },
} as const;
