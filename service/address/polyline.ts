import type { Place } from './distance';

/** Metres to the east and north. */
export type Point = { readonly x: number; readonly y: number };
export type Line = readonly Point[];

const METRES = { latitude: 110_600, longitude: 109_360 };
const round = (degrees: number) => Number(degrees.toFixed(6));
export const toPoint = ({ latitude, longitude }: Place): Point => ({ x: longitude * METRES.longitude, y: latitude * METRES.latitude });
export const toPlace = ({ x, y }: Point): Place => ({ latitude: round(y / METRES.latitude), longitude: round(x / METRES.longitude) });

/** Parses the places of a line: "10.77 106.69, 10.78 106.7". */
export const readLine = (text: string) => text.split(', ').map(readPlace);

export function readPlace(text: string): Place {
  const [latitude = 0, longitude = 0] = text.split(' ').map(Number);
  return { latitude, longitude };
}

type Section = { readonly start: Point; readonly length: number; readonly direction: Point };

function* getSections(line: Line): Generator<Section> {
  let start: Point | undefined;
  for (const end of line) {
    if (start) {
      const length = Math.hypot(end.x - start.x, end.y - start.y);
      yield { start, length, direction: { x: (end.x - start.x) / length, y: (end.y - start.y) / length } };
    }
    start = end;
  }
}

export function getLength(line: Line) {
  let sum = 0;
  for (const { length } of getSections(line)) sum += length;
  return sum;
}

/** The point at a distance along a line, moved to its left. */
export function findPoint(line: Line, along: number, aside: number): Point {
  let passed = 0;
  let point: Point = { x: 0, y: 0 };
  for (const { start, length, direction } of getSections(line)) {
    const rest = Math.min(along - passed, length);
    point = { x: start.x + direction.x * rest - direction.y * aside, y: start.y + direction.y * rest + direction.x * aside };
    passed += length;
    if (passed >= along) break;
  }
  return point;
}

/** The distance of a point along a line and from the line, and whether it is on the left. */
export function project(line: Line, { x, y }: Point) {
  let nearest = { along: 0, distance: Number.POSITIVE_INFINITY, isLeft: false };
  let passed = 0;
  for (const { start, length, direction } of getSections(line)) {
    const forward = (x - start.x) * direction.x + (y - start.y) * direction.y;
    const aside = (y - start.y) * direction.x - (x - start.x) * direction.y;
    const rest = Math.max(0, Math.min(forward, length));
    const distance = Math.hypot(aside, forward - rest);
    if (distance < nearest.distance) nearest = { along: passed + rest, distance, isLeft: aside > 0 };
    passed += length;
  }
  return nearest;
}
