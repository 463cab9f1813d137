/*
 * Draws the icons of the gift shop, a large festive scene, a pair of wings and the two states of a
 * check circle. In the scene two wide ellipses form the ground; the first is centred below the
 * picture's lower edge and reaches past both sides, so just its upper curve shows. The wings sit
 * at x 22 and 88, the second mirrored by the first, and leave 44 to 66 free between them. The
 * entries are later spread into one object with those of other files, so a name used twice would
 * silently replace the earlier picture.
 */
import calendar from '@lobehub/fluent-emoji-3d/assets/1f4c5.webp';
import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import gem from '@lobehub/fluent-emoji-3d/assets/1f48e.webp';
import lovingCat from '@lobehub/fluent-emoji-3d/assets/1f63b.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import balloon from '@lobehub/fluent-emoji-3d/assets/1f388.webp';
import crown from '@lobehub/fluent-emoji-3d/assets/1f451.webp';
import coin from '@lobehub/fluent-emoji-3d/assets/1fa99.webp';
import wing from '@lobehub/fluent-emoji-3d/assets/1fabd.webp';
import { Circle, Ellipse, Path } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Emoji, Shadow, Sparkle } from './parts';

/**
 * GREY_300 and MINT_500 tell the unchecked circle from the checked one. Both end at the same outer
 * edge: the filled circle has radius 6, and the ring has 5.3 plus half of its 1.4 stroke, which is
 * 6 too. Keep that sum when changing either, or the circle will seem to jump when it is toggled.
 */
const { GREY_300, MINT_50, MINT_100, MINT_200, MINT_300, MINT_500, WHITE } = ColorPalette;

/** The shop of gifts, and what each tier brings. */
export const gifts = {
  gift_category_all: { size: [48, 48], drawing: <Emoji of={present} x={24} y={24} size={44} /> },
  gifthub_counpon_icon: { size: [20, 20], drawing: <Emoji of={ticket} x={10} y={10} size={20} turn={-10} /> },
  gifthub_available_to_use: { size: [20, 20], drawing: <Emoji of={calendar} x={10} y={10} size={18} /> },
  gifthub_detail_bottom_1: {
    size: [375, 211],
    drawing: (
      <>
        <Ellipse cx={188} cy={214} rx={250} ry={94} fill={MINT_100} />
        <Ellipse cx={188} cy={226} rx={220} ry={84} fill={MINT_200} opacity={0.6} />
        <Cloud x={54} y={54} size={58} color={MINT_50} />
        <Cloud x={326} y={76} size={46} color={MINT_50} />
        <Sparkle x={112} y={34} size={18} />
        <Sparkle x={286} y={36} size={14} color={MINT_300} />
        <Sparkle x={30} y={112} size={12} color={MINT_300} />
        <Emoji of={balloon} x={76} y={92} size={58} turn={-10} />
        <Emoji of={balloon} x={308} y={112} size={44} turn={12} />
        <Shadow x={188} y={184} width={290} />
        <Emoji of={present} x={98} y={148} size={76} turn={-6} />
        <Emoji of={present} x={276} y={150} size={70} turn={8} />
        <Emoji of={lovingCat} x={188} y={124} size={120} />
        <Emoji of={crown} x={186} y={62} size={54} turn={-4} />
        <Emoji of={gem} x={228} y={170} size={38} turn={10} />
        <Emoji of={coin} x={146} y={174} size={34} turn={-12} />
        <Emoji of={coin} x={326} y={176} size={24} turn={14} />
      </>
    ),
  },
  /** Has space for the medal in front of it. */
  ic_current_tier: {
    size: [110, 47],
    drawing: (
      <>
        <Emoji of={wing} x={22} y={24} size={44} flip />
        <Emoji of={wing} x={88} y={24} size={44} />
      </>
    ),
  },
  ic_checked_circle: {
    size: [12, 20],
    drawing: (
      <>
        <Circle cx={6} cy={10} r={6} fill={MINT_500} />
        <Path d="M3.4 10.2l1.8 1.8 3.5-3.7" stroke={WHITE} strokeWidth={1.4} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      </>
    ),
  },
  ic_unchecked_circle: { size: [12, 20], drawing: <Circle cx={6} cy={10} r={5.3} stroke={GREY_300} strokeWidth={1.4} fill="none" /> },
} as const;
