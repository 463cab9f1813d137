import type { ReactElement } from 'react';
import { Circle, G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';

const { WHITE } = ColorPalette;

export type Shape = ReactElement<{ fill?: string }>;
export type Drawing = { readonly viewBox: string; readonly shape: Shape };

/**
 * Draws an outline of the icon package in the middle of a box.
 * The package leaves a margin in its square of 256, which is too wide for small icons.
 */
export function draw(outline: string, size: number | [width: number, height: number] = 24, fill?: string): Drawing {
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  const side = Math.max(width, height);
  const scale = side / (side < 24 ? 232 : 256);
  return box(
    width,
    height,
    <Path d={outline} fill={fill} transform={`translate(${width / 2} ${height / 2}) scale(${scale}) translate(-128 -128)`} />,
  );
}

export const box = (width: number, height: number, shape: Shape): Drawing => ({ viewBox: `0 0 ${width} ${height}`, shape });

/** A white symbol on a coloured tile, for payment methods. */
export const tile = (outline: string, fill: string) =>
  box(
    32,
    32,
    <G fill={fill}>
      <Rect width={32} height={32} rx={9} />
      <Path d={outline} fill={WHITE} transform="translate(5 5) scale(.0859)" />
    </G>,
  );

/** A symbol on a round background, whose colours don't change with `fill`. */
export const button = (outline: string, ground: string, sign: string) =>
  box(
    24,
    24,
    <G>
      <Circle cx={12} cy={12} r={12} fill={ground} />
      <Path d={outline} fill={sign} transform="translate(5 5) scale(.0547)" />
    </G>,
  );
