import { existsSync } from 'node:fs';
import type { FastifyInstance } from 'fastify';
import type { OverlayOptions } from 'sharp';
import { refuse } from '../refuse';
import { foodShades } from './dishes/brush';
import { drawFood, foods } from './dishes/foods';
import { drawVessel, isVessel } from './dishes/vessels';
import { emojiFile } from './pictures';

/** Table cloths: a light corner and a deep one. */
const cloths = [
  ['#FFF3E0', '#FFCC80'],
  ['#E7F9F3', '#9BE3CB'],
  ['#FFF0F0', '#FFC2BC'],
  ['#FFF8DC', '#FFE082'],
  ['#EAF4FF', '#A9D2FF'],
  ['#F4EEFF', '#D0BCFF'],
  ['#F3F8E5', '#C9E29A'],
  ['#FBEFE6', '#E8BFA0'],
] as const;
type Cloth = (typeof cloths)[number];

const SIZE = 480;
const COVER_WIDTH = 840;

/**
 * The address of a picture of dishes on a table: one fills a square, three a wide cover.
 * A dish is written as what it comes in and the foods on it, the main one first: "clear beef scallion" is a noodle soup,
 * "tea 🍑" a glass beside a peach. Words are foods that are drawn (`foods`), emoji stand for themselves.
 */
export const dishPicture = (cloth: number, ...dishes: readonly string[]) =>
  `/pictures/dishes/${cloth % cloths.length}/${encodeURIComponent(dishes.join(','))}.webp`;

export function addDishPictures(server: FastifyInstance) {
  server.get<{ Params: { cloth: string; dishes: string } }>('/pictures/dishes/:cloth/:dishes.webp', async ({ params }, reply) => {
    const picture = await drawDishes(params.cloth, params.dishes);
    return reply.type('image/webp').header('Cache-Control', 'public, max-age=2592000, immutable').send(picture);
  });
}

const finished = new Map<string, Promise<Buffer>>();

/** Draws what `dishPicture` names. */
function drawDishes(cloth: string, text: string) {
  const key = `${cloth}/${text}`;
  const known = finished.get(key) ?? draw(cloths[Number(cloth)] ?? refuse(404, `No table cloth ${cloth}`), text.split(',').map(readDish));
  finished.set(key, known);
  return known;
}

/** Refuses a dish with something on it that can't be drawn. */
export function readDish(text: string) {
  const words = text.match(/[a-z]+|\p{Extended_Pictographic}\ufe0f?/gu) ?? [];
  const [first = ''] = words;
  const things = isVessel(first) ? words.slice(1) : words;
  const unknown = things.find((thing) => thing !== 'foam' && !Object.hasOwn(foods, thing) && !existsSync(emojiFile(thing)));
  if (unknown) refuse(404, `No picture of ${unknown}`);
  return {
    vessel: isVessel(first) ? first : 'plate',
    hasFoam: things.includes('foam'),
    laid: things.filter((thing) => thing !== 'foam' && foods[thing]?.lies !== 'strewn'),
    strewn: things.filter((thing) => foods[thing]?.lies === 'strewn'),
  };
}
type Dish = ReturnType<typeof readDish>;

async function draw(cloth: Cloth, dishes: readonly Dish[]) {
  const { default: sharp } = await import('sharp');
  const [main, left, right] = dishes;
  const layers = await Promise.all([
    ...(left ? serve(left, -90, -50, 0.84) : []),
    ...(right ? serve(right, 520, 110, 0.84) : []),
    ...(main ? serve(main, left ? (COVER_WIDTH - SIZE) / 2 : 0, 0, 1) : []),
  ]);
  return sharp(drawCloth(cloth, left ? COVER_WIDTH : SIZE))
    .composite(layers)
    .webp({ quality: 82, effort: 1 })
    .toBuffer();
}

/** The layers of one dish: drawn foods lie in its vessel, pictures of others over them. */
function serve({ vessel, hasFoam, laid, strewn }: Dish, left: number, top: number, scale: number) {
  const { below, above = '', spots } = drawVessel(vessel, hasFoam);
  const places = spots[Math.min(laid.length, spots.length) - 1] ?? [];
  const drawn = places.map(([x, y, size], index) => {
    const food = laid[index] ?? '';
    return food in foods ? drawFood(food, x, y, size, index) : '';
  });
  const over = strewn.map((food, index) => drawFood(food, SIZE / 2, SIZE / 2, 200, index + 5));
  const pictures = places.flatMap(([x, y, size], index) => {
    const food = laid[index] ?? '';
    const place = { left: Math.round(left + (x - size / 2) * scale), top: Math.round(top + (y - size / 2) * scale) };
    return food in foods ? [] : [getLayer(emojiFile(food), size * scale, place)];
  });
  return [
    getLayer(svg(SIZE, foodShades + lift, `${below}<g filter="url(#lift)">${drawn.join('')}</g>${over.join('')}${above}`), SIZE * scale, {
      left,
      top,
    }),
    ...pictures,
  ];
}

/** One for all foods of a dish: it is what takes longest to draw. */
const lift = '<filter id="lift"><feDropShadow dx="3" dy="6" stdDeviation="5" flood-color="#40200a" flood-opacity=".45"/></filter>';

/** What stands on cards and banners: emoji, and dishes in words, parted by commas: "clear beef scallion,🌶️🌿". */
export const readThings = (things: string) =>
  things.split(',').flatMap((part) => (/[a-z]/.test(part) ? [part] : Array.from(new Intl.Segmenter().segment(part), ({ segment }) => segment)));

/** One of them, on nothing. */
export async function drawThing(thing: string) {
  if (!/[a-z]/.test(thing)) return emojiFile(thing);
  const { default: sharp } = await import('sharp');
  const ground = sharp({ create: { width: SIZE, height: SIZE, channels: 4, background: 'transparent' } });
  const dish = await ground
    .composite(await Promise.all(serve(readDish(thing), 0, 0, 1)))
    .png()
    .toBuffer();
  // Vessels leave more room around them than emoji do.
  return sharp(dish).extract({ left: 26, top: 26, width: 440, height: 440 }).png().toBuffer();
}

export async function getLayer(picture: string | Buffer, size: number, place: { left: number; top: number }): Promise<OverlayOptions> {
  const { default: sharp } = await import('sharp');
  const { data, info } = await sharp(picture).resize(Math.round(size)).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const { width, height, channels } = info;
  return { input: data, raw: { width, height, channels }, ...place };
}

function drawCloth([light, deep]: Cloth, width: number) {
  const stripes = Array.from({ length: width / 30 }, (_, index) => `M${index * 60} -20l-600 600`);
  return svg(
    width,
    `<linearGradient id="cloth" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>`,
    `<rect width="100%" height="100%" fill="url(#cloth)"/><path d="${stripes.join('')}" stroke="#fff" stroke-opacity=".16" stroke-width="21"/>`,
  );
}

const svg = (width: number, definitions: string, content: string) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${SIZE}"><defs>${definitions}</defs>${content}</svg>`);
