import type { FastifyInstance } from 'fastify';
import { toWorld } from '../../../src/model/worldMap';
import { refuse } from '../../refuse';
import { color } from './colors';
import { DEEPEST_ZOOM, drawMap } from './map';

type Query = { readonly center?: string; readonly zoom?: string; readonly size?: string; readonly markers?: string };

const LONGEST_SIDE = 2048;

const readNumbers = (text = '', separator = ',') => text.split(separator).map(Number);

/** A still map around a place. Its query is the usual one for such services: `center` and `markers` "latitude,longitude", `size` "343x202". */
export function addMapPicture(server: FastifyInstance) {
  server.get<{ Querystring: Query }>('/map/picture', ({ query }, reply) => {
    const [width = 0, height = 0] = readNumbers(query.size, 'x');
    const zoom = Number(query.zoom);
    const scale = 2 ** zoom;
    const place = (text?: string) => {
      const [latitude = Number.NaN, longitude = Number.NaN] = readNumbers(text);
      const { x, y } = toWorld({ latitude, longitude });
      return { x: x * scale, y: y * scale };
    };
    const middle = place(query.center);
    const [left, top] = [middle.x - width / 2, middle.y - height / 2];
    const isDrawable = [width, height].every((side) => side > 0 && side <= LONGEST_SIDE) && zoom >= 0 && zoom <= DEEPEST_ZOOM;
    if (!isDrawable || !Number.isFinite(left + top)) refuse(400, `A map needs a center, a zoom and a size of up to ${LONGEST_SIDE} pixels.`);

    const pin = query.markers ? drawPin(place(query.markers), left, top) : '';
    return reply.type('image/svg+xml').send(drawMap({ zoom, left, top, width, height }, pin));
  });
}

const drawPin = ({ x, y }: { readonly x: number; readonly y: number }, left: number, top: number) =>
  `<g transform="translate(${x - left} ${y - top})"><ellipse rx="7" ry="2.5" opacity=".2"/>
    <path d="M0 0C-5-9-13-14-13-24a13 13 0 0 1 26 0C13-14 5-9 0 0z" fill="${color.sight}" stroke="${color.rim}" stroke-width="2"/>
    <circle cy="-24" r="4.5" fill="${color.rim}"/></g>`;
