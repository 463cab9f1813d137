import type { Line, Point } from '../polyline';

export const round = (value: number) => Math.round(value * 10) / 10;
const write = ({ x, y }: Point) => `${round(x)} ${round(y)}`;

export const toOutline = (points: Line) => `M${points.map(write).join('L')}Z`;

/** A smooth curve through all points. */
export function toCurve(points: Line) {
  const at = (index: number) => points[Math.max(0, Math.min(index, points.length - 1))] as Point;
  const lean = (anchor: Point, from: Point, to: Point): Point => ({ x: anchor.x + (to.x - from.x) / 6, y: anchor.y + (to.y - from.y) / 6 });
  const bends = points.slice(1).map((end, index) => {
    const leaving = lean(at(index), at(index - 1), end);
    const arriving = lean(end, at(index + 2), at(index));
    return `C${[leaving, arriving, end].map(write).join(' ')}`;
  });
  return `M${write(at(0))}${bends.join('')}`;
}

/** The size of the drawn part, which begins at 0, 0. */
export type Frame = { readonly width: number; readonly height: number };

/** `margin` includes shapes that only extend into the frame. */
export function isInside(points: Line, { width, height }: Frame, margin = 0) {
  const reaches = (values: readonly number[], end: number) => Math.min(...values) < end + margin && Math.max(...values) > -margin;
  return (
    reaches(
      points.map(({ x }) => x),
      width,
    ) &&
    reaches(
      points.map(({ y }) => y),
      height,
    )
  );
}

export function getMiddle(points: Line): Point {
  const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
  return { x: sum(points.map(({ x }) => x)) / points.length, y: sum(points.map(({ y }) => y)) / points.length };
}
