import type { Place } from '../../address/distance';
import { findPoint, getLength, type Line, type Point, project, readLine, toPlace, toPoint } from '../../address/polyline';
import { streets } from '../../seed/city';

type Road = { readonly to: number; readonly length: number };
type Junction = Point & { readonly roads: Road[] };

/** Streets that aren't on the map: the tunnel and the bridges to Thủ Thiêm, and a lane behind them. */
const links = [
  '10.7705 106.7063, 10.7697 106.7106',
  '10.7829 106.7057, 10.7803 106.713',
  '10.7884 106.7117, 10.7856 106.719',
  '10.78 106.7236, 10.7757 106.7232',
];

/** Streets that come this close to each other are connected, in metres. */
const MEETING = 30;

const getGap = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/** The points of the first line at which two lines cross. */
function* getCrossings(line: Line, other: Line): Generator<Point> {
  for (const [index, start] of line.entries()) {
    const end = line[index + 1];
    if (!end) return;
    const way = { x: end.x - start.x, y: end.y - start.y };
    for (const [place, from] of other.entries()) {
      const to = other[place + 1];
      if (!to) break;
      const otherWay = { x: to.x - from.x, y: to.y - from.y };
      const turn = way.x * otherWay.y - way.y * otherWay.x;
      if (turn === 0) continue;
      const gap = { x: from.x - start.x, y: from.y - start.y };
      const along = (gap.x * otherWay.y - gap.y * otherWay.x) / turn;
      const alongOther = (gap.x * way.y - gap.y * way.x) / turn;
      if (along >= 0 && along <= 1 && alongOther >= 0 && alongOther <= 1) yield { x: start.x + way.x * along, y: start.y + way.y * along };
    }
  }
}

/** The network of all streets, created for the first rider. */
let net: readonly Junction[] | undefined;

function buildNet() {
  const junctions: Junction[] = [];
  const findJunction = (point: Point) => {
    const found = junctions.findIndex((junction) => getGap(junction, point) < MEETING);
    return found < 0 ? junctions.push({ ...point, roads: [] }) - 1 : found;
  };

  const lines = [...streets.map(({ line }) => line), ...links].map((line) => readLine(line).map(toPoint));
  for (const line of lines) {
    const others = lines.filter((other) => other !== line);
    const met = others.flatMap((other) => [...getCrossings(line, other), ...other.filter((point) => project(line, point).distance < MEETING)]);
    const stops = [...line, ...met].map((point) => ({ point, along: project(line, point).along })).sort((one, other) => one.along - other.along);
    let last: { readonly id: number; readonly along: number } | undefined;
    for (const { point, along } of stops) {
      const id = findJunction(point);
      if (id === last?.id) continue;
      if (last) {
        const length = along - last.along;
        junctions[last.id]?.roads.push({ to: id, length });
        junctions[id]?.roads.push({ to: last.id, length });
      }
      last = { id, along };
    }
  }
  return junctions;
}

function findNearest(junctions: readonly Junction[], point: Point) {
  let nearest = 0;
  for (const [id, junction] of junctions.entries()) {
    if (getGap(junction, point) < getGap(junctions[nearest] ?? junction, point)) nearest = id;
  }
  return nearest;
}

/** The shortest way by road between two places. */
export function findWay(from: Place, to: Place): Line {
  net ??= buildNet();
  const [start, end] = [toPoint(from), toPoint(to)];
  const [first, last] = [findNearest(net, start), findNearest(net, end)];
  const reached = new Map([[first, { length: 0, before: first }]]);
  const open = new Set([first]);
  while (open.size > 0) {
    const here = [...open].reduce((best, id) => (getReached(reached, id) < getReached(reached, best) ? id : best));
    if (here === last) break;
    open.delete(here);
    for (const road of net[here]?.roads ?? []) {
      const length = getReached(reached, here) + road.length;
      if (length >= getReached(reached, road.to)) continue;
      reached.set(road.to, { length, before: here });
      open.add(road.to);
    }
  }

  const way = [end];
  for (let id: number | undefined = reached.has(last) ? last : undefined; id !== undefined; ) {
    const { x, y } = net[id] ?? end;
    way.unshift({ x, y });
    const before: number | undefined = reached.get(id)?.before;
    id = before === id ? undefined : before;
  }
  return withoutDetours([start, ...way]);
}

const getReached = (reached: ReadonlyMap<number, { readonly length: number }>, id: number) => reached.get(id)?.length ?? Number.POSITIVE_INFINITY;

/** Shortens a way that passes the door to reach a junction and then comes back. */
function withoutDetours(way: Line): Line {
  const trim = ([door, ...rest]: Line): Line => {
    if (!door || rest.length < 2) return [door, ...rest].filter((point) => point !== undefined);
    const { along } = project(rest.slice(0, 2), door);
    const joined = findPoint(rest, along, 0);
    return [door, joined, ...rest.slice(1)];
  };
  return trim(trim(way).toReversed())
    .toReversed()
    .filter((point, index, all) => index === 0 || getGap(point, all[index - 1] ?? point) > 1);
}

const LOOK_AHEAD = 15;

/** The position after a part of a way, and the direction of the road there: 0 is north, 90 east. */
export function getPlaceOn(way: Line, share: number) {
  const length = getLength(way);
  const along = Math.max(0, Math.min(share, 1)) * length;
  const here = findPoint(way, along, 0);
  const [behind, ahead] = [findPoint(way, Math.max(0, along - LOOK_AHEAD), 0), findPoint(way, Math.min(length, along + LOOK_AHEAD), 0)];
  const bearing = (Math.atan2(ahead.x - behind.x, ahead.y - behind.y) * 180) / Math.PI;
  return { ...toPlace(here), bearing: Math.round((bearing + 360) % 360) };
}
