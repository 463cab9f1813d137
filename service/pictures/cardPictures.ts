import type { FastifyInstance } from 'fastify';
import { refuse } from '../refuse';
import { drawThing, getLayer, readThings } from './dishPictures';

/** The colours of each card, from its light corner to its dark one. */
export const colours = {
  mint: ['#5DE0BD', '#00A884'],
  coral: ['#FFB199', '#F2545B'],
  sun: ['#FFE08A', '#FF9F1C'],
  sky: ['#A5D8FF', '#3B82F6'],
  plum: ['#D6B4FF', '#7C3AED'],
  night: ['#3A4668', '#141A2E'],
  stone: ['#C9D3DC', '#8596A6'],
  gold: ['#F3BE4B', '#B8740C'],
  // For the tiers: white text has to be readable in the light corner too.
  jade: ['#1F9E83', '#05705B'],
  steel: ['#7E91A5', '#475B70'],
  amber: ['#C68413', '#8A5205'],
  sapphire: ['#5088DC', '#3B3DAE'],
} as const;
const sizes = { square: [480, 480], wide: [840, 420], cover: [840, 590], tall: [840, 1120], tile: [560, 1160], strip: [840, 254] } as const;

export type Colour = keyof typeof colours;
type Shape = keyof typeof sizes;

/** The positions of things on a card, as parts of its width and height, the main one first. Their sizes depend on the shorter side. */
const spots = {
  square: [
    [0.5, 0.5, 0.6],
    [0.82, 0.2, 0.24],
    [0.18, 0.8, 0.22],
  ],
  wide: [
    [0.5, 0.52, 0.94],
    [0.16, 0.32, 0.36],
    [0.85, 0.7, 0.34],
  ],
  cover: [
    [0.5, 0.48, 0.74],
    [0.22, 0.34, 0.26],
    [0.85, 0.32, 0.2],
  ],
  tall: [
    [0.5, 0.3, 0.5],
    [0.18, 0.14, 0.2],
    [0.84, 0.18, 0.18],
  ],
  tile: [
    [0.5, 0.63, 0.6],
    [0.2, 0.72, 0.26],
    [0.84, 0.44, 0.2],
  ],
  strip: [
    [0.5, 0.5, 0.84],
    [0.26, 0.34, 0.4],
    [0.76, 0.66, 0.4],
  ],
} as const;

/** The address of a picture on a coloured background, for coupons, gifts, events and tiers. Without things it is only a background. */
export const cardPicture = (colour: Colour, shape: Shape, things = '') =>
  `/pictures/cards/${colour}/${shape}/${things ? encodeURIComponent(things) : 'plain'}.webp`;

/** The same card in another shape. */
export const reshape = (address: string, shape: Shape) => address.replace(/(cards\/\w+\/)\w+/, `$1${shape}`);

const finished = new Map<string, Promise<Buffer>>();

export function addCardPictures(server: FastifyInstance) {
  server.get<{ Params: { colour: string; shape: string; things: string } }>(
    '/pictures/cards/:colour/:shape/:things.webp',
    async ({ params }, reply) => {
      const { colour, shape, things } = params;
      if (!(colour in colours && shape in sizes)) refuse(404, `No ${shape} card in ${colour}`);
      const key = `${colour}/${shape}/${things}`;
      const picture = finished.get(key) ?? draw(colour as Colour, shape as Shape, things === 'plain' ? '' : things);
      finished.set(key, picture);
      return reply
        .type('image/webp')
        .header('Cache-Control', 'public, max-age=2592000, immutable')
        .send(await picture);
    },
  );
}

async function draw(colour: Colour, shape: Shape, things: string) {
  const { default: sharp } = await import('sharp');
  const [width, height] = sizes[shape];
  const short = Math.min(width, height);
  const layers = readThings(things)
    .slice(0, 3)
    .map(async (thing, index) => {
      const [x, y, share] = spots[shape][index] ?? [0.5, 0.5, 0.5];
      const size = share * short;
      return getLayer(await drawThing(thing), size, { left: Math.round(x * width - size / 2), top: Math.round(y * height - size / 2) });
    });
  return sharp(drawGround(colours[colour], width, height))
    .composite(await Promise.all(layers))
    .webp({ quality: 84, effort: 1 })
    .toBuffer();
}

/** A light corner, and rings like on water. */
export function drawGround([light, deep]: readonly [string, string], width: number, height: number) {
  const rings = [0.3, 0.48, 0.68, 0.9].map(
    (share, index) =>
      `<circle cx="${width * 0.86}" cy="${height * 0.12}" r="${Math.min(width, height) * share}" fill="#fff" opacity="${0.13 - index * 0.025}"/>`,
  );
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
      <linearGradient id="ground" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
      <rect width="100%" height="100%" fill="url(#ground)"/>${rings.toReversed().join('')}
      <path d="M0 ${height * 0.86}Q${width * 0.3} ${height * 0.7} ${width * 0.6} ${height * 0.9}T${width} ${height * 0.84}V${height}H0z" fill="#fff" opacity=".1"/>
    </svg>`,
  );
}
