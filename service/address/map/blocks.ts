import type { Line, Point } from '../polyline';
import { color } from './colors';
import { type Frame, getMiddle, round, toOutline } from './shapes';

type Quarter = { readonly angle: number; readonly blockInMetres: readonly [number, number]; readonly points: Line };

const LANE = 6;
const HOUSE = 8;
/** In pixels. On smaller maps the lanes would only be a pattern. */
const LEAST_METRE = 0.4;

/** Draws small lanes and rows of houses. They are invented, but the same each time. */
export function drawQuarter({ angle, blockInMetres, points }: Quarter, id: string, { width, height }: Frame, metre: number) {
  const outline = toOutline(points);
  const ground = `<path d="${outline}" fill="${color.town}"/>`;
  if (metre < LEAST_METRE) return ground;

  const [length, depth] = [blockInMetres[0] * metre, blockInMetres[1] * metre];
  const origin = getMiddle(points);
  const radians = (-angle * Math.PI) / 180;
  const turn = (x: number, y: number): Point => ({
    x: (x - origin.x) * Math.cos(radians) - (y - origin.y) * Math.sin(radians),
    y: (x - origin.x) * Math.sin(radians) + (y - origin.y) * Math.cos(radians),
  });
  const corners = [turn(0, 0), turn(width, 0), turn(0, height), turn(width, height)];
  const count = (values: readonly number[]) => ({ first: Math.floor(Math.min(...values)), last: Math.ceil(Math.max(...values)) });
  const rows = count(corners.map(({ y }) => y / depth));
  const columns = count(corners.map(({ x }) => x / length));

  let lanes = '';
  let walls = '';
  for (let row = rows.first; row <= rows.last; row += 1) {
    const top = row * depth;
    lanes += `M${round((columns.first - 1) * length)} ${round(top)}H${round((columns.last + 1) * length)}`;
    // Shifts the side lanes, so that they aren't aligned between rows.
    const shift = ((row * 37) % 100) / 100 - 1;
    for (let column = columns.first; column <= columns.last + 1; column += 1) {
      const left = (column + shift) * length;
      lanes += `M${round(left)} ${round(top)}v${round(depth)}`;
      if (HOUSE * metre < 9) continue;
      walls += `M${round(left)} ${round(top + depth / 2)}h${round(length)}`;
      for (let house = 1; house * HOUSE * metre < length; house += 1)
        walls += `M${round(left + house * HOUSE * metre)} ${round(top)}v${round(depth)}`;
    }
  }
  const stroke = (path: string, wide: number) => (path ? `<path d="${path}" stroke-width="${round(wide)}"/>` : '');
  return (
    `${ground}<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">` +
    `<g transform="translate(${round(origin.x)} ${round(origin.y)}) rotate(${angle})" stroke="${color.lane}">` +
    `${stroke(walls, 1)}${stroke(lanes, Math.max(LANE * metre, 1))}</g></g>`
  );
}
