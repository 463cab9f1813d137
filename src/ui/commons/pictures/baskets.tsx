/*
 * Draws a coupon badge with a percent sign and a basket with two sparkles, each stored with the
 * size its coordinates are written for. In the badge the group's white stroke passes down to the
 * slash and both rings, and fill none keeps the rings open so that the orange shows through. Parts
 * later in the markup paint over earlier ones.
 */
import basket from '@lobehub/fluent-emoji-3d/assets/1f9fa.webp';
import { Circle, G, Path } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Emoji, Sparkle } from './parts';

/**
 * Read once when the module loads, and so are the drawings that use them: a palette changed at run
 * time would not reach these pictures.
 */
const { MINT_100, ORANGE_100, ORANGE_900, WHITE } = ColorPalette;

/** The pictures in baskets, for discounts and news. */
export const baskets = {
  img_coupon_percentage: {
    size: [24, 24],
    drawing: (
      <>
        <Path
          d="M12 0.8l3 2.2 3.7-0.2 1 3.6 3 2.2L21.4 12l1.3 3.4-3 2.2-1 3.6-3.7-0.2-3 2.2-3-2.2-3.7 0.2-1-3.6-3-2.2L2.6 12 1.3 8.6l3-2.2 1-3.6L9 3z"
          fill={ORANGE_900}
        />
        <G stroke={WHITE} strokeWidth={1.6} strokeLinecap="round" fill="none">
          <Path d="M15.4 8.2l-6.8 7.6" />
          <Circle cx={8.8} cy={8.9} r={1.6} />
          <Circle cx={15.2} cy={15.1} r={1.6} />
        </G>
      </>
    ),
  },
  ic_sparkle: {
    size: [48, 40],
    drawing: (
      <>
        <Emoji of={basket} x={22} y={18} size={34} />
        <Sparkle x={40} y={9} size={13} color={ORANGE_100} />
        <Sparkle x={42} y={31} size={9} color={MINT_100} />
      </>
    ),
  },
} as const;
