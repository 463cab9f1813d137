import house from '@lobehub/fluent-emoji-3d/assets/1f3e0.webp';
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import card from '@lobehub/fluent-emoji-3d/assets/1f4b3.webp';
import parcel from '@lobehub/fluent-emoji-3d/assets/1f4e6.webp';
import bags from '@lobehub/fluent-emoji-3d/assets/1f6cd-fe0f.webp';
import receipt from '@lobehub/fluent-emoji-3d/assets/1f9fe.webp';
import bread from '@lobehub/fluent-emoji-3d/assets/1f35e.webp';
import magnifier from '@lobehub/fluent-emoji-3d/assets/1f50d.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import cryingCat from '@lobehub/fluent-emoji-3d/assets/1f63f.webp';
import milk from '@lobehub/fluent-emoji-3d/assets/1f95b.webp';
import leaf from '@lobehub/fluent-emoji-3d/assets/1f96c.webp';
import tree from '@lobehub/fluent-emoji-3d/assets/1f333.webp';
import tomato from '@lobehub/fluent-emoji-3d/assets/1f345.webp';
import pan from '@lobehub/fluent-emoji-3d/assets/1f373.webp';
import lock from '@lobehub/fluent-emoji-3d/assets/1f512.webp';
import fire from '@lobehub/fluent-emoji-3d/assets/1f525.webp';
import gladCat from '@lobehub/fluent-emoji-3d/assets/1f638.webp';
import takeaway from '@lobehub/fluent-emoji-3d/assets/1f961.webp';
import coin from '@lobehub/fluent-emoji-3d/assets/1fa99.webp';
import type { ReactElement } from 'react';
import { Ellipse, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Helmet, Rider, Shadow, Sparkle, Speed } from './parts';

const { MINT_50, MINT_100, MINT_200, MINT_300, MINT_400, ORANGE_300, WHITE } = ColorPalette;

/** One frame of the animation for an ongoing order. */
const frame = (drawing: ReactElement) => ({
  size: [375, 200] as const,
  drawing: (
    <>
      <Ellipse cx={187} cy={104} rx={150} ry={88} fill={MINT_50} />
      {drawing}
    </>
  ),
});

/** The value for one frame. */
const at = (step: number, ...values: readonly number[]) => values[step % values.length] ?? 0;

/** Dots move from the card to the lock, one after another. */
const pay = (step: number) =>
  frame(
    <>
      <Shadow x={128} y={150} width={110} />
      <Shadow x={262} y={150} width={74} />
      {[0, 1, 2].map((dot) => (
        <Disc key={dot} x={186 + dot * 14} y={104} size={dot === step - 1 ? 10 : 7} color={dot < step ? MINT_400 : MINT_200} />
      ))}
      <Emoji of={card} x={128} y={100 + at(step, 0, -3, 0, 2)} size={104} turn={-8} />
      <Emoji of={lock} x={262} y={104} size={step === 3 ? 78 : 70} />
      {step === 3 && <Sparkle x={300} y={62} size={18} />}
    </>,
  );

/** The note with the order moves into the shop. */
const handIn = (step: number) =>
  frame(
    <>
      <Cloud x={82} y={56} size={42} color={WHITE} />
      <Shadow x={228} y={166} width={150} />
      <Emoji
        of={receipt}
        x={at(step, 96, 116, 136, 156)}
        y={at(step, 122, 110, 108, 118)}
        size={at(step, 58, 56, 52, 46)}
        turn={at(step, -12, -6, 4, 12)}
      />
      <Emoji of={shop} x={230} y={104} size={step === 3 ? 130 : 126} />
      {step === 3 && <Sparkle x={302} y={44} size={18} />}
    </>,
  );

/** The cat with a magnifying glass looks for a rider in the town. */
const look = (step: number) =>
  frame(
    <>
      <Path d="M60 138c44-28 74 14 118-8s70-40 136-14" stroke={MINT_200} strokeWidth={5} strokeDasharray="1 12" strokeLinecap="round" fill="none" />
      <Emoji of={tree} x={76} y={98} size={44} />
      <Emoji of={house} x={302} y={82} size={52} />
      <Shadow x={187} y={170} width={130} />
      <Emoji of={cat} x={187} y={106} size={118} turn={at(step, -8, -2, 6, 2)} flip={step > 1} />
      <Helmet x={187} y={106} size={118} turn={at(step, -8, -2, 6, 2)} />
      <Emoji of={magnifier} x={at(step, 110, 150, 262, 226)} y={at(step, 112, 142, 108, 142)} size={62} flip={step > 1} />
    </>,
  );

const steam = (x: number, step: number) => (
  <Path
    d={`M${x} ${70 - step * 5}c-7-8 7-12 0-20s7-12 0-20`}
    stroke={WHITE}
    strokeWidth={6}
    strokeLinecap="round"
    fill="none"
    opacity={1 - step * 0.25}
  />
);

/** The food in the pan moves. */
const cook = (step: number) =>
  frame(
    <>
      {steam(150, step)}
      {steam(196, (step + 1) % 3)}
      <Emoji of={tomato} x={at(step, 128, 122, 130)} y={at(step, 84, 48, 66)} size={30} turn={step * 40} />
      <Emoji of={leaf} x={at(step, 236, 244, 238)} y={at(step, 70, 58, 36)} size={32} turn={step * -30} />
      <Emoji of={fire} x={164} y={164} size={at(step, 38, 44, 40)} />
      <Emoji of={fire} x={194} y={166} size={at(step, 46, 38, 44)} />
      <Emoji of={pan} x={184} y={at(step, 112, 104, 108)} size={132} turn={at(step, 0, -7, 4)} />
    </>,
  );

const goods = [milk, bread, tomato, leaf];

/** One thing after another drops into the box. */
const fill = (step: number) =>
  frame(
    <>
      <Shadow x={187} y={172} width={150} />
      {goods.map((thing, index) => {
        const height = (index - step + 4) % 4;
        return (
          height > 0 && (
            <Emoji key={thing} of={thing} x={187 + at(index, -26, 22, -8, 30)} y={92 - height * 26} size={46 - height * 5} turn={height * 14} />
          )
        );
      })}
      <Emoji of={parcel} x={187} y={124} size={at(step, 118, 122, 118, 120)} />
      <Emoji of={gladCat} x={290} y={140} size={64} />
    </>,
  );

/** The packed food waits to be picked up. */
const pack = (step: number) =>
  frame(
    <>
      <Shadow x={150} y={166} width={124} />
      <Shadow x={246} y={166} width={92} />
      <Emoji of={bags} x={150} y={at(step, 110, 104, 110, 112)} size={122} />
      <Emoji of={takeaway} x={246} y={at(step, 126, 128, 122, 126)} size={82} turn={at(step, 0, 4, 0, -4)} />
      <Sparkle x={92} y={58} size={at(step, 10, 16, 22, 14)} />
      <Sparkle x={214} y={48} size={at(step, 20, 12, 8, 16)} color={MINT_300} />
      <Sparkle x={296} y={76} size={at(step, 12, 20, 14, 8)} />
    </>,
  );

const TREE_GAP = 72;

/** The trees move past: after the last frame each one is where the next one was. */
const ride = (step: number) => {
  const bob = at(step, 0, -2, 0, 2);
  return frame(
    <>
      <Cloud x={292} y={44 + bob} size={46} color={WHITE} />
      <Cloud x={96} y={58 - bob} size={32} color={WHITE} />
      {[0, 1, 2, 3].map((index) => (
        <Emoji key={index} of={tree} x={106 + index * TREE_GAP - (step * TREE_GAP) / 4} y={136} size={38} opacity={0.7} />
      ))}
      <Path d="M52 168h270" stroke={MINT_200} strokeWidth={5} strokeLinecap="round" strokeDasharray="22 26" strokeDashoffset={step * 12} />
      <Speed x={94} y={112 + at(step, 0, 6, -4, 2)} size={44} color={WHITE} />
      <Shadow x={192} y={164} width={130} />
      <Rider x={192} y={106 + bob} size={112} turn={bob / 2} />
    </>,
  );
};

/** The rider arrives to pick up the food. */
const fetchFood = (step: number) =>
  frame(
    <>
      <Path d="M52 168h270" stroke={MINT_200} strokeWidth={5} strokeLinecap="round" />
      <Shadow x={268} y={166} width={120} />
      <Emoji of={shop} x={270} y={110} size={112} />
      {step === 3 && <Emoji of={takeaway} x={206} y={52} size={40} />}
      <Shadow x={at(step, 92, 112, 130, 142)} y={166} width={100} />
      {step < 3 && <Speed x={at(step, 30, 48, 64)} y={128} size={30} color={WHITE} />}
      <Rider x={at(step, 92, 112, 130, 142)} y={at(step, 122, 120, 122, 122)} size={90} />
    </>,
  );

const TEETH = 38;

/** The pictures for the states of an order. */
export const orders = {
  order_processing1: pay(0),
  order_processing2: pay(1),
  order_processing3: pay(2),
  order_processing4: pay(3),
  order_own_ready_01: handIn(0),
  order_own_ready_02: handIn(1),
  order_own_ready_03: handIn(2),
  order_own_ready_04: handIn(3),
  order_ready1: look(0),
  order_ready2: look(1),
  order_ready3: look(2),
  order_ready4: look(3),
  order_preparing1: cook(0),
  order_preparing2: cook(1),
  order_preparing3: cook(2),
  order_kvs_preparing1: fill(0),
  order_kvs_preparing2: fill(1),
  order_kvs_preparing3: fill(2),
  order_kvs_preparing4: fill(3),
  order_own_accepted_01: pack(0),
  order_own_accepted_02: pack(1),
  order_own_accepted_03: pack(2),
  order_own_accepted_04: pack(3),
  order_delivering1: ride(0),
  order_delivering2: ride(1),
  order_delivering3: ride(2),
  order_delivering4: ride(3),
  rider_pick_up1: fetchFood(0),
  rider_pick_up2: fetchFood(1),
  rider_pick_up3: fetchFood(2),
  rider_pick_up4: fetchFood(3),
  img_payment_cancel_cat: {
    size: [204, 144],
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Shadow x={88} y={126} width={120} />
        <Emoji of={cryingCat} x={86} y={76} size={104} />
        <Emoji of={card} x={152} y={104} size={62} turn={14} />
        <Path d="M132 124l40-40" stroke={ORANGE_300} strokeWidth={7} strokeLinecap="round" />
      </>
    ),
  },
  split_bill: {
    size: [119, 54],
    drawing: (
      <>
        <Rect x={2} y={12} width={115} height={40} rx={20} fill={MINT_100} />
        <Emoji of={cat} x={24} y={30} size={36} />
        <Emoji of={gladCat} x={95} y={30} size={36} />
        <Emoji of={receipt} x={59} y={28} size={46} />
        <Emoji of={coin} x={42} y={12} size={17} turn={-14} />
        <Emoji of={coin} x={78} y={14} size={17} turn={14} />
      </>
    ),
  },
  /** The torn edge of a receipt. */
  img_order_bottom_bg: {
    size: [375, 8],
    drawing: (
      <Path
        d={`M0 0H375V2${Array.from({ length: TEETH }, (_, tooth) => `L${375 - ((tooth + 0.5) * 375) / TEETH} 8L${375 - ((tooth + 1) * 375) / TEETH} 2`).join('')}Z`}
        fill={WHITE}
      />
    ),
  },
} as const;
