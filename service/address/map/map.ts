import type { FastifyInstance } from 'fastify';
import { toWorld, WORLD } from '../../../src/model/worldMap';
import { refuse } from '../../refuse';
import { landmarks, parks, quarters, streets, wards, waters } from '../../seed/city';
import { type Line, readLine, readPlace } from '../polyline';
import { drawQuarter } from './blocks';
import { color } from './colors';
import { drawLabels, writeAlong, writeName } from './labels';
import { type Frame, getMiddle, isInside, round, toCurve, toOutline } from './shapes';

/** A part of the map, in pixels of the whole world at this zoom. */
type Part = Frame & { readonly zoom: number; readonly left: number; readonly top: number };

const METRE = WORLD / 40_075_017 / Math.cos((10.78 * Math.PI) / 180);
const TILE = 512;
export const DEEPEST_ZOOM = 20;
const NAME_WIDTH = 130;
const NAME_HEIGHT = 34;

const read = (text: string) => readLine(text).map(toWorld);
const districts = [...new Set(wards.map(({ district }) => district))];
const city = {
  quarters: quarters.map((quarter) => ({ ...quarter, points: read(quarter.outline) })),
  parks: parks.map((outline) => ({ points: read(outline) })),
  waters: waters.map((water) => ({ ...water, points: read(water.line) })),
  streets: streets.map((street) => ({ ...street, points: read(street.line) })).sort((one, other) => Number(one.isAvenue) - Number(other.isAvenue)),
  landmarks: landmarks.map(({ vi, position }) => ({ name: vi, points: [toWorld(readPlace(position))] })),
  districts: districts.map((district) => ({
    name: district.vi.replace(/^Quận (?=\D)|^Thành phố /, ''),
    points: [getMiddle(wards.filter((ward) => ward.district === district).map(({ centre }) => toWorld(readPlace(centre))))],
  })),
};

/** The map in tiles, for browsers. Phones have a map of their own. */
export function addMap(server: FastifyInstance) {
  server.get<{ Params: { zoom: string; x: string; y: string } }>('/map/:zoom/:x/:y', ({ params }, reply) => {
    const [zoom = 0, x = 0, y = 0] = [params.zoom, params.x, params.y].map(Number);
    if (![zoom, x, y].every(Number.isInteger) || zoom < 0 || zoom > DEEPEST_ZOOM) refuse(404, 'The map has no such tile.');
    return reply
      .type('image/svg+xml')
      .header('Cache-Control', 'public, max-age=86400')
      .send(drawMap({ zoom, left: x * TILE, top: y * TILE, width: TILE, height: TILE }));
  });
}

/** `over` is drawn above everything else. */
export function drawMap({ zoom, left, top, width, height }: Part, over = '') {
  const frame = { width, height };
  const scale = 2 ** zoom;
  const metre = METRE * scale;
  const show = <Held extends { readonly points: Line }>(all: readonly Held[], margin = 0) =>
    all
      .map((one) => ({ ...one, points: one.points.map(({ x, y }) => ({ x: x * scale - left, y: y * scale - top })) }))
      .filter(({ points }) => isInside(points, frame, margin));

  const rivers = show(city.waters, 500 * metre).map((water) => ({
    ...water,
    wide: Math.max(water.widthInMetres * metre, 1),
    path: toCurve(water.points),
  }));
  const roads = show(city.streets, 30 * metre)
    .filter(({ isAvenue }) => isAvenue || zoom >= 13)
    .map((street) => ({
      ...street,
      wide: street.isAvenue ? Math.max(22 * metre, zoom / 4 - 1) : Math.max(12 * metre, 1.5),
      path: toCurve(street.points),
    }));

  const layers = [
    `<rect width="${width}" height="${height}" fill="${color.land}"/>`,
    ...show(city.quarters).map((quarter, index) => drawQuarter(quarter, `quarter${index}`, frame, metre)),
    ...show(city.parks).map(({ points }) => `<path d="${toOutline(points)}" fill="${color.park}"/>`),
    ...rivers.map(({ path, wide }) => drawLine(path, color.water, wide)),
    ...roads.map(({ path, wide, isAvenue }) => drawLine(path, isAvenue ? color.avenueEdge : color.streetEdge, wide + 1.5)),
    ...roads.map(({ path, wide, isAvenue }) => drawLine(path, isAvenue ? color.avenue : color.street, wide)),
  ];

  const labels = [
    ...rivers
      .filter(({ wide }) => wide > 8)
      .map(({ name, points }, index) => writeAlong(name, points, `water${index}`, frame, { fill: color.waterName, size: 13 })),
    ...roads
      .filter(({ isAvenue }) => zoom >= (isAvenue ? 14 : 16))
      .map(({ name, points }, index) => writeAlong(name, points, `street${index}`, frame, { fill: color.streetName, size: zoom >= 17 ? 13 : 11 })),
  ];
  if (zoom >= 15) {
    for (const { name, points } of show(thinOut(city.landmarks, scale), 150)) {
      const { x, y } = getMiddle(points);
      layers.push(`<circle cx="${round(x)}" cy="${round(y)}" r="4.5" fill="${color.sight}" stroke="${color.rim}" stroke-width="1.5"/>`);
      labels.push(writeName(name, { x, y: y + 18 }, { fill: color.sightName, size: 11 }));
    }
  } else if (zoom >= 11) {
    labels.push(
      ...show(thinOut(city.districts, scale), 100).map(({ name, points }) =>
        writeName(name, getMiddle(points), { fill: color.districtName, size: 13 }),
      ),
    );
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${layers.join('')}${drawLabels(labels)}${over}</svg>`;
}

/** Leaves out names that would overlap earlier ones. The result is the same for each tile. */
function thinOut<Held extends { readonly points: Line }>(all: readonly Held[], scale: number) {
  const kept: Held[] = [];
  for (const one of all) {
    const place = getMiddle(one.points);
    const isFree = kept.every(({ points }) => {
      const other = getMiddle(points);
      return Math.abs(other.x - place.x) * scale > NAME_WIDTH || Math.abs(other.y - place.y) * scale > NAME_HEIGHT;
    });
    if (isFree) kept.push(one);
  }
  return kept;
}

const drawLine = (path: string, stroke: string, wide: number) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${round(wide)}" stroke-linecap="round" stroke-linejoin="round"/>`;
