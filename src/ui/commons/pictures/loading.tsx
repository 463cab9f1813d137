/*
 * Draws eight pictures of a rider that form a loop when shown in order. A single function computes
 * them from the step, which drives the road, the puffs and the rider together. The rider comes
 * last and so covers the road and the puffs behind it.
 */
import { Path } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Rider } from './parts';

const { MINT_100, MINT_200, WHITE } = ColorPalette;

/** The rider on the way: the road runs below, the scooter bobs over the stones and puffs. */
function ride(step: number) {
  // Height and tilt of the rider at this step: step 1 lifts it by 1.5 units and turns it by -1.5.
  // A step outside 0 to 7 finds no entry and falls back to 0. The road below repeats after 24
  // units, 10 of dash and 14 of gap, and eight steps of 9 make 72, exactly three repeats, so the
  // loop closes without a jump.
  const bob = [0, -1.5, 0, 0.5, 0, -1, 0.5, 0][step] ?? 0;
  return {
    size: [92, 92] as const,
    drawing: (
      <>
        <Disc x={46} y={46} size={92} color={MINT_100} />
        <Path d="M15 80h62" stroke={MINT_200} strokeWidth={3} strokeLinecap="round" strokeDasharray="10 14" strokeDashoffset={step * 9} />
        {[0, 4].map((start) => {
          // The two puffs are half a cycle apart, so one is young while the other is old. At step
          // 5 the ages are 5 and 1; the remainder sends a puff back to the start after age 7.
          const age = (step + start) % 8;
          // With age a puff drifts back, rises and grows: age 0 is at 20, 72 with size 3, and age
          // 7 at 8.8, 63.6 with size 10. The key is the start offset, which differs between the
          // two.
          return <Disc key={start} x={20 - age * 1.6} y={72 - age * 1.2} size={3 + age} color={WHITE} />;
        })}
        <Rider x={48} y={52 + bob} size={58} turn={bob} />
      </>
    ),
  };
}

/**
 * The names count from 01 and the steps from 0. They have to be played in this order, with the
 * last leading into the first; leaving one out breaks the even movement of the road.
 */
export const loading = {
  loading_01: ride(0),
  loading_02: ride(1),
  loading_03: ride(2),
  loading_04: ride(3),
  loading_05: ride(4),
  loading_06: ride(5),
  loading_07: ride(6),
  loading_08: ride(7),
};
