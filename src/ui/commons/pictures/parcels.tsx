import mountain from '@lobehub/fluent-emoji-3d/assets/1f3d4-fe0f.webp';
import house from '@lobehub/fluent-emoji-3d/assets/1f3e1.webp';
import vase from '@lobehub/fluent-emoji-3d/assets/1f3fa.webp';
import parcel from '@lobehub/fluent-emoji-3d/assets/1f4e6.webp';
import scooter from '@lobehub/fluent-emoji-3d/assets/1f6f5.webp';
import tree from '@lobehub/fluent-emoji-3d/assets/1f333.webp';
import glass from '@lobehub/fluent-emoji-3d/assets/1f377.webp';
import { Path } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Pin, Rider, Shadow, Sparkle, Speed } from './parts';

const { MINT_50, MINT_100, MINT_200, MINT_300, MINT_400 } = ColorPalette;
const SQUARE = [192, 192] as const;

/** What belongs to parcels. */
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
