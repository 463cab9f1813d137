import scooter from '@lobehub/fluent-emoji-3d/assets/1f6f5.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import { CAT } from '@/ui/commons/icons/lettering';
import { Circle, Ellipse, G, Image, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';

const { GREY_700, MINT_50, MINT_200, MINT_300, MINT_400, MINT_500, MINT_600, MINT_700, MINT_900, ORANGE_400, WHITE } = ColorPalette;

type Place = { readonly x: number; readonly y: number; readonly size: number; readonly turn?: number; readonly flip?: boolean };
type Coloured = Place & { readonly color?: string };

/** Puts the middle of a drawing on a square of `side` at `x`, `y`. */
const place = ({ x, y, size, turn = 0, flip = false }: Place, side: number) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${(flip ? -size : size) / side} ${size / side}) translate(${-side / 2} ${-side / 2})`;

/** A picture of the emoji family. */
export const Emoji = ({ of, opacity, ...at }: Place & { readonly of: number; readonly opacity?: number }) => (
  <Image href={of} width={256} height={256} opacity={opacity} transform={place(at, 256)} />
);

/** The rider's helmet: it fits a cat's head with the same place. */
export const Helmet = (at: Place) => (
  <G transform={place(at, 256)}>
    <Path d="M58 106C52 54 82 20 128 20s76 34 70 86c-46-14-94-14-140 0z" fill={MINT_400} />
    <Path d="M58 106c-1-12-1-22 2-32 42-12 94-12 136 0 3 10 3 20 2 32-46-14-94-14-140 0z" fill={MINT_600} opacity={0.45} />
    <Path d="M50 112c48-20 108-20 156 0 7 4 3 13-5 11-48-12-98-12-146 0-8 2-12-7-5-11z" fill={MINT_700} />
    <Ellipse cx={98} cy={46} rx={22} ry={8} fill={WHITE} opacity={0.5} transform="rotate(-28 98 46)" />
  </G>
);

/** The cat on its scooter, the box of food behind it. The head rises above the square, the wheels stand on its lower edge. */
export const Rider = (at: Place) => (
  <G transform={place(at, 256)}>
    <Rect x={14} y={62} width={74} height={74} rx={13} fill={MINT_500} />
    <Path d="M14 88V75a13 13 0 0 1 13-13h48a13 13 0 0 1 13 13v13z" fill={MINT_300} />
    <Path d={CAT} fill={WHITE} fillRule="evenodd" transform="translate(29 92) scale(1.15)" />
    <Image href={scooter} width={256} height={256} transform="translate(256 16) scale(-1 1)" />
    <G fill="none" strokeLinecap="round" strokeLinejoin="round">
      <Path d="M112 132c34-12 40 2 38 22l-2 44" stroke={GREY_700} strokeWidth={20} />
      <Path d="M114 84v40" stroke={MINT_400} strokeWidth={44} />
      <Path d="M118 88c6 22 22 26 44 8" stroke={MINT_600} strokeWidth={17} />
    </G>
    <Emoji of={cat} x={124} y={14} size={132} />
    <Helmet x={124} y={14} size={132} />
  </G>
);

/** The pin of the map: its tip is the middle of the lower edge. */
export const Pin = (at: Place) => (
  <G transform={place(at, 100)}>
    <Path d="M50 98C38 82 16 62 16 38a34 34 0 0 1 68 0c0 24-22 44-34 60z" fill={MINT_400} />
    <Path d="M50 98c12-16 34-36 34-60A34 34 0 0 0 62 6c10 8 14 20 12 34-3 22-20 40-24 58z" fill={MINT_600} opacity={0.5} />
    <Circle cx={50} cy={38} r={14} fill={WHITE} />
    <Ellipse cx={33} cy={21} rx={9} ry={4} fill={WHITE} opacity={0.6} transform="rotate(-45 33 21)" />
  </G>
);

/** So many and so pale that their edges aren't visible. */
const shades = Array.from({ length: 16 }, (_, step) => 0.5 - step * 0.016);

/** The soft shadow of what stands on the ground. */
export const Shadow = ({ x, y, width }: { readonly x: number; readonly y: number; readonly width: number }) => (
  <G fill={MINT_900}>
    {shades.map((part) => (
      <Ellipse key={part} cx={x} cy={y} rx={width * part} ry={width * part * 0.13} opacity={0.014} />
    ))}
  </G>
);

export const Cloud = ({ color = WHITE, ...at }: Coloured) => (
  <Path d="M24 74a19 19 0 0 1-3-38 27 27 0 0 1 51-7 23 23 0 0 1 4 45z" fill={color} transform={place(at, 100)} />
);

export const Sparkle = ({ color = ORANGE_400, ...at }: Coloured) => (
  <Path d="M50 0c5 34 16 45 50 50-34 5-45 16-50 50-5-34-16-45-50-50 34-5 45-16 50-50z" fill={color} transform={place(at, 100)} />
);

export const Disc = ({ x, y, size, color = MINT_50 }: Coloured) => <Circle cx={x} cy={y} r={size / 2} fill={color} />;

/** The lines behind something that moves fast. */
export const Speed = ({ color = MINT_200, ...at }: Coloured) => (
  <G transform={place(at, 100)} fill={color}>
    <Rect x={20} y={24} width={80} height={9} rx={4.5} />
    <Rect x={0} y={46} width={72} height={9} rx={4.5} />
    <Rect x={34} y={68} width={60} height={9} rx={4.5} />
  </G>
);

type LineProps = Pick<Coloured, 'x' | 'y' | 'color'> & { readonly width: number; readonly height?: number };

/** A line of text that is too small to read, on phones, papers and cards inside a picture. */
export const Line = ({ x, y, width, color = MINT_200, height = 6 }: LineProps) => (
  <Rect x={x} y={y} width={width} height={height} rx={height / 2} fill={color} />
);
