/*
 * Builds the pictures of pickup, delivery, tips and coins, with small helpers for those that
 * differ in an emoji or a state. The helpers run while the module loads, so the exported object
 * holds finished elements and nothing is computed per render. The rider helper draws the mood
 * first, then the helmet at the same place and size, then the food, so a change to the head's
 * position must be made on both. The reward helper draws one scene in two states from a single
 * flag.
 */
import shop from '@lobehub/fluent-emoji-3d/assets/1f3ea.webp';
import bags from '@lobehub/fluent-emoji-3d/assets/1f6cd-fe0f.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import lovingCat from '@lobehub/fluent-emoji-3d/assets/1f63b.webp';
import cryingCat from '@lobehub/fluent-emoji-3d/assets/1f63f.webp';
import sandwich from '@lobehub/fluent-emoji-3d/assets/1f96a.webp';
import tea from '@lobehub/fluent-emoji-3d/assets/1f375.webp';
import bread from '@lobehub/fluent-emoji-3d/assets/1f956.webp';
import takeaway from '@lobehub/fluent-emoji-3d/assets/1f961.webp';
import coin from '@lobehub/fluent-emoji-3d/assets/1fa99.webp';
import coffee from '@lobehub/fluent-emoji-3d/assets/2615.webp';
import heart from '@lobehub/fluent-emoji-3d/assets/2764-fe0f.webp';
import { G } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Helmet, Rider, Shadow, Sparkle } from './parts';

/**
 * GREY_200 stands for the disabled state: it replaces the mint disc, while the group in front
 * fades to an opacity of 0.35. The disc lies outside that group, so it keeps its full strength.
 * For reward(false) the cat also changes and the two sparkles vanish, because React renders false
 * as nothing.
 */
const { GREY_200, MINT_100, MINT_300 } = ColorPalette;
/**
 * Shared by the results of icon. The const assertion keeps it a readonly pair; without it the type
 * would widen to a number array of unknown length.
 */
const ICON = [48, 48] as const;

/**
 * Centres one emoji in the square: 24 is half of 48, and a size of 46 leaves one unit free on each
 * side. The parameter is a number because image imports are numeric asset ids in React Native.
 */
const icon = (of: number) => ({ size: ICON, drawing: <Emoji of={of} x={24} y={24} size={46} /> });

/** The rider with the food in front, in one mood or the other. */
const rider = (mood: number) => ({
  size: [93, 128] as const,
  drawing: (
    <>
      <Disc x={46} y={78} size={90} />
      <Shadow x={46} y={121} width={84} />
      <Emoji of={mood} x={46} y={66} size={72} />
      <Helmet x={46} y={66} size={72} />
      <Emoji of={takeaway} x={46} y={101} size={44} />
    </>
  ),
});

/** The cat behind its coins. */
const reward = (isOn: boolean) => ({
  size: [180, 243] as const,
  drawing: (
    <>
      <Disc x={106} y={150} size={150} color={isOn ? MINT_100 : GREY_200} />
      <G opacity={isOn ? 1 : 0.35}>
        <Shadow x={104} y={228} width={140} />
        <Emoji of={isOn ? lovingCat : cat} x={106} y={148} size={118} />
        <Emoji of={coin} x={62} y={208} size={46} turn={-12} />
        <Emoji of={coin} x={106} y={212} size={50} />
        <Emoji of={coin} x={150} y={206} size={44} turn={12} />
      </G>
      {isOn && <Sparkle x={46} y={84} size={20} />}
      {isOn && <Sparkle x={160} y={66} size={14} color={MINT_300} />}
    </>
  ),
});

/** What the checkout shows of delivery, tips and coins. */
export const checkout = {
  img_self_pickup_disabled: {
    size: [174, 174],
    drawing: (
      <>
        <Disc x={87} y={82} size={150} color={GREY_200} />
        <G opacity={0.35}>
          <Emoji of={shop} x={76} y={80} size={136} />
          <Emoji of={bags} x={130} y={116} size={76} />
        </G>
      </>
    ),
  },
  img_deliver_rider: {
    size: [174, 174],
    drawing: (
      <>
        <Disc x={87} y={82} size={150} />
        <Shadow x={87} y={150} width={150} />
        <Rider x={87} y={88} size={122} />
      </>
    ),
  },
  rider_tip_bg: rider(cat),
  rider_tip_bg2: rider(cryingCat),
  rider_tip_modal: {
    size: [174, 132],
    drawing: (
      <>
        <Disc x={92} y={66} size={124} />
        <Shadow x={92} y={122} width={130} />
        <Rider x={92} y={68} size={104} />
        <Emoji of={heart} x={154} y={28} size={34} turn={12} />
        <Emoji of={coin} x={28} y={34} size={28} turn={-12} />
      </>
    ),
  },
  icon_heart: { size: [44, 37], drawing: <Emoji of={heart} x={22} y={18.5} size={40} /> },
  icon_tip_tea: icon(tea),
  icon_tip_coffee: icon(coffee),
  icon_tip_bread: icon(bread),
  icon_tip_sandwich: icon(sandwich),
  gifthub_point_icon: icon(coin),
  meow_reward: reward(true),
  meow_reward_disabled: reward(false),
} as const;
