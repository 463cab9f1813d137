/*
 * Builds the onboarding pictures, their titles in two languages, the success scene and two rows of
 * dishes. The titles reuse lettering drawn elsewhere: the welcome comes from one module and both
 * permission titles from another, and a helper turns their view box into a size and an offset. The
 * first picture stacks a phone, a map with a rider on its screen and a notification card wider
 * than the phone, so the order of its parts must stay. The success scene is 375 by 667, yet its
 * drawing ends near y 246 and leaves the rest empty.
 */
import house from '@lobehub/fluent-emoji-3d/assets/1f3e1.webp';
import map from '@lobehub/fluent-emoji-3d/assets/1f5fa-fe0f.webp';
import milkTea from '@lobehub/fluent-emoji-3d/assets/1f9cb.webp';
import curry from '@lobehub/fluent-emoji-3d/assets/1f35b.webp';
import noodles from '@lobehub/fluent-emoji-3d/assets/1f35c.webp';
import dumpling from '@lobehub/fluent-emoji-3d/assets/1f95f.webp';
import tree from '@lobehub/fluent-emoji-3d/assets/1f333.webp';
import burger from '@lobehub/fluent-emoji-3d/assets/1f354.webp';
import pizza from '@lobehub/fluent-emoji-3d/assets/1f355.webp';
import bento from '@lobehub/fluent-emoji-3d/assets/1f371.webp';
import partyPopper from '@lobehub/fluent-emoji-3d/assets/1f389.webp';
import bell from '@lobehub/fluent-emoji-3d/assets/1f514.webp';
import gladCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import baguette from '@lobehub/fluent-emoji-3d/assets/1f956.webp';
import salad from '@lobehub/fluent-emoji-3d/assets/1f957.webp';
import type { ReactElement } from 'react';
import { lazyLettering } from '@/ui/commons/icons/lazyLettering';
import { lettering } from '@/ui/commons/icons/lettering';
import { G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Helmet, Line, Pin, Rider, Shadow, Sparkle } from './parts';

/**
 * GREY_900 is both the phone's body and the ink of the titles. The white screen is inset by 7
 * units on each side of that body, 102 wide within 116. MINT_400 at an opacity of 0.18 serves as
 * the card's shadow: the same rectangle, 4 units lower and painted first.
 */
const { GREY_200, GREY_300, GREY_900, MINT_50, MINT_100, MINT_200, MINT_300, MINT_400, ORANGE_300, WHITE } = ColorPalette;
/**
 * Shared by the two permission pictures, whose large discs are centred across it at x 131, half of
 * 262.
 */
const SQUARE = [262, 262] as const;

/** Dishes in a row, for the mint ground of the joining screen. */
function foodsRow(width: number, ...foods: number[]) {
  // The width of one dish's column. Four dishes in 491 get 122.75 each, so the centres lie at
  // 61.375, 184.125 and so on, and discs of 114 keep a gap of 8.75. Five in 609 get 121.8 and a
  // gap of 7.8. With more dishes the width must grow too, or the discs overlap. The dish is also
  // the React key, so a row must not hold the same one twice.
  const room = width / foods.length;
  // The size needs its own const assertion, because the one on the exported object covers literals
  // written there and not the result of a call. Without it the pair would become a plain number
  // array.
  return {
    size: [width, 148] as const,
    drawing: (
      <>
        {foods.map((food, index) => (
          <G key={food}>
            <Disc x={room * (index + 0.5)} y={74} size={114} color={MINT_300} />
            <Emoji of={food} x={room * (index + 0.5)} y={72} size={94} />
          </G>
        ))}
      </>
    ),
  };
}

/** A title in the letters of the logo, dark on any ground. */
function title({ viewBox, shape }: { readonly viewBox: string; readonly shape: ReactElement }) {
  // A view box lists its left edge, top edge, width and height, and this expects single spaces
  // between them. The zeros fill in for missing entries, but not for text that fails to parse,
  // which becomes NaN and passes through.
  const [x = 0, y = 0, width = 0, height = 0] = viewBox.split(' ').map(Number);
  // Takes the size from the view box and moves its corner to the origin, so that letters which
  // start elsewhere are not cut off. With "10 5 200 40" the size is 200 by 40 and the shape shifts
  // by -10 and -5. The fill is inherited, so it colours the paths that set none of their own.
  return {
    size: [width, height] as const,
    drawing: (
      <G fill={GREY_900} transform={`translate(${-x} ${-y})`}>
        {shape}
      </G>
    ),
  };
}

/** The first steps with the app, after the welcome. */
export const journeys = {
  img_onboarding_1: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={131} y={128} size={224} color={MINT_100} />
        <Shadow x={131} y={244} width={150} />
        <Rect x={73} y={22} width={116} height={222} rx={24} fill={GREY_900} />
        <Rect x={80} y={29} width={102} height={208} rx={18} fill={WHITE} />
        <Path d="M80 150h102v69a18 18 0 0 1-18 18H98a18 18 0 0 1-18-18z" fill={MINT_50} />
        <Path d="M92 218c22-4 16-30 38-30s18 18 40 14" stroke={MINT_300} strokeWidth={5} strokeDasharray="1 10" strokeLinecap="round" fill="none" />
        <Pin x={166} y={180} size={36} />
        <Rider x={106} y={204} size={44} />
        <Rect x={112} y={37} width={38} height={9} rx={4.5} fill={GREY_900} />
        <Line x={92} y={132} width={50} color={GREY_200} height={8} />
        <Rect x={40} y={62} width={182} height={58} rx={16} fill={MINT_400} opacity={0.18} />
        <Rect x={40} y={58} width={182} height={58} rx={16} fill={WHITE} />
        <Disc x={70} y={87} size={42} color={MINT_50} />
        <Emoji of={noodles} x={70} y={86} size={32} />
        <Line x={100} y={74} width={72} color={GREY_900} height={8} />
        <Line x={100} y={92} width={104} color={GREY_300} height={7} />
        <Emoji of={bell} x={212} y={52} size={64} turn={16} />
      </>
    ),
  },
  img_onboarding_2: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={131} y={128} size={224} color={MINT_100} />
        <Cloud x={76} y={70} size={50} />
        <Shadow x={131} y={242} width={220} />
        <Emoji of={map} x={131} y={166} size={196} />
        <Emoji of={tree} x={66} y={128} size={48} />
        <Emoji of={house} x={94} y={132} size={68} />
        <Pin x={170} y={96} size={120} />
        <Sparkle x={224} y={60} size={18} />
        <Sparkle x={110} y={42} size={14} color={WHITE} />
      </>
    ),
  },
  onboarding_title_0En: title(lettering.WelcomeTextEn),
  onboarding_title_0Vi: title(lettering.WelcomeTextVi),
  onboarding_title_1En: title(lazyLettering.LocationPermissionTextEn),
  onboarding_title_1Vi: title(lazyLettering.LocationPermissionTextVi),
  onboarding_title_2En: title(lazyLettering.NotificationPermissionTextEn),
  onboarding_title_2Vi: title(lazyLettering.NotificationPermissionTextVi),
  img_register_success: {
    size: [375, 667],
    drawing: (
      <>
        <Disc x={187.5} y={128} size={236} color={MINT_300} />
        <Disc x={187.5} y={128} size={182} color={MINT_200} />
        <Sparkle x={64} y={52} size={24} color={ORANGE_300} />
        <Sparkle x={316} y={64} size={18} color={WHITE} />
        <Sparkle x={92} y={20} size={12} color={WHITE} />
        <Emoji of={gladCat} x={187.5} y={134} size={156} />
        <Helmet x={187.5} y={134} size={156} />
        <Emoji of={partyPopper} x={78} y={176} size={88} />
        <Emoji of={partyPopper} x={297} y={176} size={88} flip />
      </>
    ),
  },
  img_foods_row_1: foodsRow(491, noodles, baguette, milkTea, bento),
  img_foods_row_2: foodsRow(609, burger, curry, dumpling, pizza, salad),
} as const;
