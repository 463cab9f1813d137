/*
 * Draws a sheet of 20 animation frames, five to a row in four rows, and a small icon of the ghost.
 * The frames are built once as a flat list, and the position in that list decides the cell: index
 * 7 gives column 2 and row 1, so it moves by 260 and 130. Adding or removing a frame therefore
 * shifts all that follow it. The key prefixes matter because appearing and leaving share sizes
 * such as 0.3, which would otherwise collide.
 */
import puff from '@lobehub/fluent-emoji-3d/assets/1f4a8.webp';
import ghost from '@lobehub/fluent-emoji-3d/assets/1f47b.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import balloon from '@lobehub/fluent-emoji-3d/assets/1f388.webp';
import popper from '@lobehub/fluent-emoji-3d/assets/1f389.webp';
import { G } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Emoji, Sparkle } from './parts';

/**
 * Used for the sparkles of the caught frames; the flying and appearing ones are made of emoji
 * alone.
 */
const { MINT_300, ORANGE_300 } = ColorPalette;

/**
 * The side of one square cell, so the sheet measures 650 by 520. The drawings write their centre
 * as a plain 65, half of this, so they must be changed along with it.
 */
const FRAME = 130;

/** The ghost on its balloon, with its present. */
const Flyer = ({ turn, y = 0, size = 1 }: { readonly turn: number; readonly y?: number; readonly size?: number }) => (
  <G transform={`translate(65 ${68 + y}) rotate(${turn}) scale(${size})`}>
    <Emoji of={balloon} x={-30} y={-34} size={46} turn={-12 - turn} />
    <Emoji of={ghost} x={2} y={4} size={88} />
    <Emoji of={present} x={32} y={32} size={42} turn={10 + turn} />
  </G>
);

/**
 * One stage between hidden and fully there, with size running from 0.1 to 1. As the flyer grows,
 * the puff behind it shrinks and fades: size 0.3 gives a puff of 90 at opacity 0.73 and a turn of
 * -16.8, while size 1 gives a puff of 20 at opacity 0.1 and no turn. Leaving uses the same stages
 * in falling order.
 */
const Coming = ({ size }: { readonly size: number }) => (
  <>
    <Emoji of={puff} x={65} y={70} size={100 * (1.2 - size)} opacity={1 - size * 0.9} />
    <Flyer turn={(1 - size) * -24} size={size} />
  </>
);

/**
 * Grows with step, which runs from 0 to 2: the present measures 62, 76 and 90, and its turn
 * switches between -6 and 6 to make it shake. At 90 around x 68 it reaches from 23 to 113 and
 * stays inside its cell; larger steps would soon spill into the neighbours.
 */
const Caught = ({ step }: { readonly step: number }) => (
  <>
    <Sparkle x={20} y={30} size={10 + step * 6} color={ORANGE_300} />
    <Sparkle x={112} y={24} size={8 + step * 6} color={MINT_300} />
    <Sparkle x={108} y={104} size={6 + step * 5} color={ORANGE_300} />
    <Emoji of={popper} x={26} y={100} size={24 + step * 6} />
    <Emoji of={present} x={68} y={66} size={62 + step * 14} turn={step % 2 ? 6 : -6} />
  </>
);

/** Five frames each for appearing, flying, being caught and leaving. While it is held, it moves between the first two of the third row. */
const frames = [
  ...[0.3, 0.5, 0.7, 0.9, 1].map((size) => <Coming key={`coming${size}`} size={size} />),
  ...[-6, -2, 3, 6, 1].map((turn, step) => <Flyer key={`flying${turn}`} turn={turn} y={[0, -4, -7, -4, 0][step]} />),
  <Flyer key="left" turn={-14} size={0.94} />,
  <Flyer key="right" turn={14} size={0.94} />,
  ...[0, 1, 2].map((step) => <Caught key={`caught${step}`} step={step} />),
  ...[0.9, 0.7, 0.5, 0.3, 0.1].map((size) => <Coming key={`going${size}`} size={size} />),
];

/** The objects that fly over the screen in a game. */
export const games = {
  game_object: {
    size: [FRAME * 5, FRAME * 4],
    drawing: (
      <>
        {frames.map((frame, index) => (
          <G key={frame.key} transform={`translate(${FRAME * (index % 5)} ${FRAME * Math.floor(index / 5)})`}>
            {frame}
          </G>
        ))}
      </>
    ),
  },
  game_object_icon: { size: [28, 28], drawing: <Emoji of={ghost} x={14} y={14} size={28} /> },
} as const;
