import { Circle, Ellipse, G, Image, Path, Rect } from 'react-native-svg';
import { ColorPalette } from '@/ui/commons/theme';

type Place = { readonly x: number; readonly y: number; readonly size: number; readonly turn?: number; readonly flip?: boolean };
type Coloured = Place & { readonly color?: string };

/** Puts the middle of a drawing on a square of `side` at `x`, `y`. */
const place = ({ x, y, size, turn = 0, flip = false }: Place, side: number) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${(flip ? -size : size) / side} ${size / side}) translate(${-side / 2} ${-side / 2})`;

/** A picture of the emoji family. */
export const Emoji = ({ of, opacity, ...at }: Place & { of: number; opacity?: number }) => (
  <Image href={of} width={256} height={256} opacity={opacity} transform={place(at, 256)} />
);

/** The rider's helmet: it fits a cat's head with the same place. */
export const Helmet = (at: Place) => (
  <G transform={place(at, 256)}>
    <Path d="M58 106C52 54 82 20 128 20s76 34 70 86c-46-14-94-14-140 0z" fill={ColorPalette.MINT_400} />
    <Path d="M58 106c-1-12-1-22 2-32 42-12 94-12 136 0 3 10 3 20 2 32-46-14-94-14-140 0z" fill={ColorPalette.MINT_600} opacity={0.45} />
    <Path d="M50 112c48-20 108-20 156 0 7 4 3 13-5 11-48-12-98-12-146 0-8 2-12-7-5-11z" fill={ColorPalette.MINT_700} />
    <Ellipse cx={98} cy={46} rx={22} ry={8} fill={ColorPalette.WHITE} opacity={0.5} transform="rotate(-28 98 46)" />
  </G>
);

/** The map's pin; its tip is the middle of its lower edge. */
export const Pin = (at: Place) => (
  <G transform={place(at, 100)}>
    <Path d="M50 98C38 82 16 62 16 38a34 34 0 0 1 68 0c0 24-22 44-34 60z" fill={ColorPalette.MINT_400} />
    <Path d="M50 98c12-16 34-36 34-60A34 34 0 0 0 62 6c10 8 14 20 12 34-3 22-20 40-24 58z" fill={ColorPalette.MINT_600} opacity={0.5} />
    <Circle cx={50} cy={38} r={14} fill={ColorPalette.WHITE} />
    <Ellipse cx={33} cy={21} rx={9} ry={4} fill={ColorPalette.WHITE} opacity={0.6} transform="rotate(-45 33 21)" />
  </G>
);

/** The soft shadow of what stands on the ground. */
export const Shadow = ({ x, y, width }: { x: number; y: number; width: number }) => (
  <G fill={ColorPalette.MINT_900}>
    <Ellipse cx={x} cy={y} rx={width * 0.5} ry={width * 0.07} opacity={0.06} />
    <Ellipse cx={x} cy={y} rx={width * 0.43} ry={width * 0.05} opacity={0.07} />
    <Ellipse cx={x} cy={y} rx={width * 0.34} ry={width * 0.03} opacity={0.09} />
  </G>
);

export const Cloud = ({ color = ColorPalette.WHITE, ...at }: Coloured) => (
  <Path d="M24 74a19 19 0 0 1-3-38 27 27 0 0 1 51-7 23 23 0 0 1 4 45z" fill={color} transform={place(at, 100)} />
);

export const Sparkle = ({ color = ColorPalette.ORANGE_400, ...at }: Coloured) => (
  <Path d="M50 0c5 34 16 45 50 50-34 5-45 16-50 50-5-34-16-45-50-50 34-5 45-16 50-50z" fill={color} transform={place(at, 100)} />
);

export const Disc = ({ x, y, size, color = ColorPalette.MINT_50 }: Coloured) => <Circle cx={x} cy={y} r={size / 2} fill={color} />;

/** The lines that a fast thing leaves behind it. */
export const Speed = ({ color = ColorPalette.MINT_200, ...at }: Coloured) => (
  <G transform={place(at, 100)} fill={color}>
    <Rect x={20} y={24} width={80} height={9} rx={4.5} />
    <Rect x={0} y={46} width={72} height={9} rx={4.5} />
    <Rect x={34} y={68} width={60} height={9} rx={4.5} />
  </G>
);
