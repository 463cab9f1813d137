/*
 * Draws the scene for an empty inbox and the bell that asks for notifications. In the inbox scene
 * the speech bubble goes down before its two lines of text, and the cat and the letter come last,
 * so they stand in front of the bubble. The bell sits on a white disc as wide as its 48 unit
 * picture, with an orange dot over its upper right.
 */
import letter from '@lobehub/fluent-emoji-3d/assets/1f48c.webp';
import calmCat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import bell from '@lobehub/fluent-emoji-3d/assets/1f514.webp';
import { Path } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Line, Shadow, Sparkle } from './parts';

/**
 * MINT_100 colours the longer text line, 50 units, and MINT_300 the shorter one, 34. Both start at
 * x 118, so the longer ends near 168, inside the bubble's right edge at 184.
 */
const { MINT_100, MINT_300, ORANGE_900, WHITE } = ColorPalette;

/** The inbox and its conversations. */
export const chat = {
  img_inbox_empty: {
    size: [204, 144],
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Path d="M118 16h52a14 14 0 0 1 14 14v20a14 14 0 0 1-14 14h-30l-16 13 2-13h-8a14 14 0 0 1-14-14V30a14 14 0 0 1 14-14z" fill={WHITE} />
        <Line x={118} y={32} width={50} color={MINT_100} />
        <Line x={118} y={44} width={34} color={MINT_300} />
        <Sparkle x={34} y={44} size={14} />
        <Shadow x={102} y={130} width={150} />
        <Emoji of={calmCat} x={76} y={84} size={96} />
        <Emoji of={letter} x={134} y={104} size={56} turn={10} />
      </>
    ),
  },
  img_turn_on_notification: {
    size: [48, 48],
    drawing: (
      <>
        <Disc x={24} y={24} size={48} color={WHITE} />
        <Emoji of={bell} x={24} y={24} size={36} turn={-8} />
        <Disc x={38} y={11} size={12} color={ORANGE_900} />
      </>
    ),
  },
} as const;
