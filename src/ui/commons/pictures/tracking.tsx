import house from '@lobehub/fluent-emoji-3d/assets/1f3e0.webp';
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import parcel from '@lobehub/fluent-emoji-3d/assets/1f4e6.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import { Circle, Ellipse, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Emoji, Shadow } from './parts';

const { GREY_700, MINT_300, MINT_400, MINT_500, MINT_600, MINT_700, MINT_900, ORANGE_400, ORANGE_900, WHITE } = ColorPalette;

/** Stands on the map with its tip in the middle of the lower edge. */
const pin = (of: number, color: string) => ({
  size: [62, 73] as const,
  drawing: (
    <>
      <Shadow x={31} y={70} width={26} />
      <Path d="M31 71C25 61 5 50 5 30a26 26 0 0 1 52 0c0 20-20 31-26 41z" fill={color} stroke={WHITE} strokeWidth={2.5} />
      <Circle cx={31} cy={30} r={20} fill={WHITE} />
      <Emoji of={of} x={31} y={29} size={30} />
    </>
  ),
});

/** The markers of the map on which riders are followed. */
export const tracking = {
  marker_merchant: pin(shop, ORANGE_900),
  marker_user: pin(house, MINT_500),
  marker_sender: pin(parcel, ORANGE_900),
  marker_recipient: pin(present, MINT_500),
  /** From above, on the way north. */
  marker_rider: {
    size: [58, 58],
    drawing: (
      <>
        <Circle cx={29} cy={29} r={28} fill={MINT_400} opacity={0.22} />
        <Circle cx={29} cy={30} r={22.5} fill={MINT_900} opacity={0.14} />
        <Circle cx={29} cy={29} r={22} fill={WHITE} />
        <Path d="M29 1l6 8H23z" fill={MINT_500} />
        <Rect x={27} y={10.5} width={4} height={9} rx={2} fill={GREY_700} />
        <Rect x={25} y={15} width={8} height={24} rx={4} fill={ORANGE_400} />
        <Path d="M20.5 20.5q8.5-4 17 0" fill="none" stroke={GREY_700} strokeWidth={2.6} strokeLinecap="round" />
        <Ellipse cx={29} cy={29.5} rx={9.5} ry={5} fill={MINT_700} />
        <Rect x={20} y={34} width={18} height={13} rx={3} fill={MINT_500} />
        <Rect x={20} y={34} width={18} height={4.5} rx={2.2} fill={MINT_300} />
        <Circle cx={29} cy={27} r={6.8} fill={MINT_400} />
        <Path d="M23.6 23a6.8 6.8 0 0 1 10.8 0q-5.4-2.4-10.8 0z" fill={MINT_600} />
        <Ellipse cx={26.5} cy={28.5} rx={1.4} ry={2.4} fill={WHITE} opacity={0.6} />
      </>
    ),
  },
} as const;
