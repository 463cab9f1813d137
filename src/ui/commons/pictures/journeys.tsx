import house from '@lobehub/fluent-emoji-3d/assets/1f3e1.webp';
import phone from '@lobehub/fluent-emoji-3d/assets/1f4f1.webp';
import map from '@lobehub/fluent-emoji-3d/assets/1f5fa-fe0f.webp';
import scooter from '@lobehub/fluent-emoji-3d/assets/1f6f5.webp';
import milkTea from '@lobehub/fluent-emoji-3d/assets/1f9cb.webp';
import noodles from '@lobehub/fluent-emoji-3d/assets/1f35c.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import burger from '@lobehub/fluent-emoji-3d/assets/1f354.webp';
import shrimp from '@lobehub/fluent-emoji-3d/assets/1f364.webp';
import bento from '@lobehub/fluent-emoji-3d/assets/1f371.webp';
import partyPopper from '@lobehub/fluent-emoji-3d/assets/1f389.webp';
import bell from '@lobehub/fluent-emoji-3d/assets/1f514.webp';
import gladCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import baguette from '@lobehub/fluent-emoji-3d/assets/1f956.webp';
import salad from '@lobehub/fluent-emoji-3d/assets/1f957.webp';
import takeaway from '@lobehub/fluent-emoji-3d/assets/1f961.webp';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Helmet, Pin, Shadow, Sparkle, Speed } from './parts';

const { MINT_100, MINT_300, ORANGE_100, ORANGE_300, WHITE } = ColorPalette;
const SQUARE = [262, 262] as const;

const foodsRow = (foods: readonly number[], width: number) => ({
  size: [width, 148] as const,
  drawing: (
    <>
      {foods.map((food, index) => {
        const x = (width / foods.length) * (index + 0.5);
        return <Disc key={food} x={x} y={74} size={112} color={MINT_300} />;
      })}
      {foods.map((food, index) => (
        <Emoji key={food} of={food} x={(width / foods.length) * (index + 0.5)} y={70} size={92} />
      ))}
    </>
  ),
});

/** The first steps with the app. */
export const journeys = {
  img_onboarding_0: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={131} y={128} size={220} color={MINT_100} />
        <Cloud x={40} y={70} size={62} color={WHITE} />
        <Cloud x={222} y={104} size={48} color={WHITE} />
        <Shadow x={134} y={234} width={190} />
        <Speed x={26} y={176} size={46} color={WHITE} />
        <Emoji of={takeaway} x={82} y={138} size={64} />
        <Emoji of={cat} x={136} y={110} size={104} />
        <Helmet x={136} y={110} size={104} />
        <Emoji of={scooter} x={134} y={168} size={150} flip />
        <Emoji of={milkTea} x={214} y={54} size={46} turn={14} />
        <Emoji of={burger} x={56} y={34} size={46} turn={-14} />
      </>
    ),
  },
  img_onboarding_1: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={131} y={128} size={220} color={MINT_100} />
        <Shadow x={131} y={234} width={150} />
        <Emoji of={phone} x={131} y={140} size={190} />
        <Emoji of={bell} x={188} y={72} size={88} turn={14} />
      </>
    ),
  },
  img_onboarding_2: {
    size: SQUARE,
    drawing: (
      <>
        <Disc x={131} y={128} size={220} color={MINT_100} />
        <Shadow x={131} y={226} width={200} />
        <Emoji of={map} x={131} y={172} size={180} />
        <Emoji of={house} x={78} y={128} size={80} />
        <Pin x={160} y={92} size={110} />
      </>
    ),
  },
  img_register_success: {
    size: [375, 667],
    drawing: (
      <>
        <Disc x={187} y={130} size={230} color={MINT_300} />
        <Emoji of={gladCat} x={187} y={130} size={150} />
        <Helmet x={187} y={130} size={150} />
        <Emoji of={partyPopper} x={86} y={170} size={84} />
        <Emoji of={partyPopper} x={290} y={170} size={84} flip />
        <Sparkle x={70} y={60} size={24} color={ORANGE_300} />
        <Sparkle x={310} y={70} size={18} color={ORANGE_100} />
      </>
    ),
  },
  img_foods_row_1: foodsRow([noodles, baguette, milkTea, bento], 491),
  img_foods_row_2: foodsRow([burger, salad, shrimp, takeaway, noodles], 609),
} as const;
