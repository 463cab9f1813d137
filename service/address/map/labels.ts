import { findPoint, getLength, type Line, type Point } from '../polyline';
import { color } from './colors';
import { type Frame, isInside, toCurve } from './shapes';

type Style = { readonly fill: string; readonly size: number };

/** The width of a letter as a part of its height. */
const LETTER = 0.6;
const EVERY = 500;
const ROOM = 200;
const write = ({ fill, size }: Style) => `fill="${fill}" font-size="${size}"`;

export const writeName = (name: string, { x, y }: Point, style: Style) =>
  `<text x="${Math.round(x)}" y="${Math.round(y)}" ${write(style)}>${name}</text>`;

/** Writes a name along its line, repeated on long lines, and never upside down. */
export function writeAlong(name: string, line: Line, id: string, frame: Frame, style: Style) {
  const length = getLength(line);
  if (length < name.length * style.size * LETTER) return '';
  const count = Math.max(1, Math.round(length / EVERY));
  const names = Array.from({ length: count }, (_, index) => {
    const share = (index + 0.5) / count;
    const place = findPoint(line, share * length, 0);
    if (!isInside([place], frame, ROOM)) return '';
    const isLeftward = findPoint(line, share * length + 1, 0).x < place.x;
    const [path, offset] = isLeftward ? [`${id}back`, 1 - share] : [id, share];
    return `<text dy="${style.size * 0.35}" ${write(style)}><textPath href="#${path}" startOffset="${(offset * 100).toFixed(3)}%">${name}</textPath></text>`;
  }).join('');
  if (!names) return '';
  return `<path id="${id}" d="${toCurve(line)}" fill="none" stroke="none"/><path id="${id}back" d="${toCurve(line.toReversed())}" fill="none" stroke="none"/>${names}`;
}

/** A white outline makes the names readable on any background. */
export const drawLabels = (labels: readonly string[]) =>
  `<g font-family="Roboto, Noto Sans, Helvetica, Arial, sans-serif" font-weight="500" text-anchor="middle" stroke="${color.rim}" stroke-width="3" stroke-linejoin="round" paint-order="stroke">${labels.join('')}</g>`;
